import { useState } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { canChangeMicrobiomeRetestStartDate } from '~/domain/test-programme/task-edit-rules';
import { useOnJournalItemSelected } from '~/shared/test-programme/timeline/use-on-journal-item-selected';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useTestConfig } from '~/shared/test-programme/use-test-config';
import { useStudyStartDate } from '~/store/slices/auth-selectors';
import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { formatDateLocale } from '~/utils/format-dates';

import type { MenuItem } from '../SettingsMenuBlock';
import { describeDaysLeft, getDaysUntil } from './days-left';

export function useStartDateItems(): MenuItem[] {
  const { onTaskSelected } = useOnJournalItemSelected();
  const daysUntilStart = getDaysUntil(useStudyStartDate());
  const { completedEvents } = useParticipantEvents();
  const [now] = useState(() => new Date());
  const { mostRecentTestConfig } = useTestConfig(now);

  const items: MenuItem[] = [];
  if (daysUntilStart >= 1) {
    items.push({
      iconName: 'EditDates',
      textLabel: t('user-settings.edit-test-start-date'),
      option: 'change_test_start_date',
      indicator: describeDaysLeft(daysUntilStart),
      onPress: () => onTaskSelected(ParticipantEventKey.TaskSelectStartDate, 'user_settings'),
    });
  }
  if (mostRecentTestConfig && canChangeMicrobiomeRetestStartDate(completedEvents, mostRecentTestConfig)) {
    items.push({
      iconName: 'EditDates',
      textLabel: t('user-settings.edit-retest-start-date'),
      option: 'change_microbiome_retest_start_date',
      indicator: formatDateLocale(mostRecentTestConfig.startDate, 'E dd MMM yyyy'),
      indicatorWithIcon: true,
      onPress: () => onTaskSelected(ParticipantEventKey.RetestMicrobiomeSelectStartDate, 'user_settings'),
    });
  }
  return items;
}
