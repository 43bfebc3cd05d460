import { ParticipantEventKey } from '~/domain/programme/participant-event-keys';
import { canChangeMicrobiomeRetestStartDate } from '~/domain/programme/task-edit-rules';
import { useGetLatestTestConfigQuery, type TestConfiguration } from '~/services/testing-cycle/endpoints';
import { useParticipantEvents } from '~/shared/participant-events/use-participant-events';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import { t } from '~/translations/i18n';
import { formatDateLocale, newDateWithArgs } from '~/utils/dates';

import type { MenuItem } from '../SettingsMenuBlock';
import { describeDaysLeft, getDaysUntil } from './days-left';
import { useOpenTask } from './use-open-task';

interface StartedConfig {
  config: TestConfiguration;
  startDate: Date;
}

/** The test or retest that starts last. */
function useMostRecentTestConfig(): StartedConfig | undefined {
  const { data } = useGetLatestTestConfigQuery();
  const started = (data?.test_configurations ?? []).flatMap((config) =>
    config.test_start_date ? [{ config, startDate: newDateWithArgs(config.test_start_date) }] : [],
  );
  return started.sort((one, other) => Number(other.startDate) - Number(one.startDate))[0];
}

export function useStartDateItems(): MenuItem[] {
  const openTask = useOpenTask();
  const daysUntilStart = getDaysUntil(useStudyStartDate());
  const { completedEvents } = useParticipantEvents();
  const recent = useMostRecentTestConfig();

  const items: MenuItem[] = [];
  if (daysUntilStart >= 1) {
    items.push({
      iconName: 'EditDates',
      textLabel: t('user-settings.edit-test-start-date'),
      option: 'change_test_start_date',
      indicator: describeDaysLeft(daysUntilStart),
      onPress: () => openTask(ParticipantEventKey.TaskSelectStartDate),
    });
  }
  if (recent && canChangeMicrobiomeRetestStartDate(completedEvents, recent.config)) {
    items.push({
      iconName: 'EditDates',
      textLabel: t('user-settings.edit-retest-start-date'),
      option: 'change_microbiome_retest_start_date',
      indicator: formatDateLocale(recent.startDate, 'E dd MMM yyyy'),
      indicatorWithIcon: true,
      onPress: () => openTask(ParticipantEventKey.RetestMicrobiomeSelectStartDate),
    });
  }
  return items;
}
