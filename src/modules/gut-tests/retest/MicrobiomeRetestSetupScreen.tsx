import testDay from 'assets/images/tasks/retest/microbiome/test-day.png';
import { isBefore, isPast, startOfToday } from 'date-fns';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { calculateRetestOverdueEndDate, type TestConfiguration } from '~/domain/test-programme/retests';
import { canChangeMicrobiomeRetestStartDate } from '~/domain/test-programme/task-edit-rules';
import { RETEST_TYPES_WITH_STOOL_SAMPLE } from '~/services/testing-cycle/retest-types';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import { useGetMatchingTestConfigForEvent } from '~/shared/test-programme/use-matching-test-config';
import { useTestConfig } from '~/shared/test-programme/use-test-config';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import '~/translations/en/microbiome-retest';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';
import { useAppNavigation } from '~/utils/navigation';

import { MicrobiomeRetestSetupStory } from './MicrobiomeRetestSetupStory';

const KEY = ParticipantEventKey.RetestMicrobiomeSelectStartDate;

/** Explains a retest, and lets the member choose its start date. */
export function MicrobiomeRetestSetupScreen() {
  const navigation = useAppNavigation();
  const retest = useRetestToSetUp();
  const isMissed = useIsMissed(retest);
  const startDate = isMissed ? null : (retest?.test_start_date ?? null);
  const hasBegun = startDate !== null && isBefore(newDateWithArgs(startDate), startOfToday());
  const kits: readonly string[] = RETEST_TYPES_WITH_STOOL_SAMPLE;
  const hasResults = !retest || kits.includes(retest.test_configuration_type);
  const chooseDate = () =>
    navigation.push('MicrobiomeRetestSelectDate', { testConfigId: retest?.test_config_id, startDate });
  const date = startDate
    ? formatDateLocale(newDateWithArgs(startDate), 'EEE d LLLL')
    : t('microbiome-retest.setup-task.holding-no-date-found');
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      testConfigId={retest?.test_config_id}
      isDone={isMissed ? false : undefined}
      image={testDay}
      completedTitle={t(`microbiome-retest.setup-task.${hasBegun ? 'you-started' : 'you-start'}`, { date })}
      completedBody={t(
        hasResults
          ? 'microbiome-retest.setup-task.holding-edit-body'
          : 'microbiome-retest.setup-task.holding-edit-body-only-research-blood',
      )}
      editOptions={[{ label: t('microbiome-retest.setup-task.edit-task-option'), onPress: chooseDate }]}
    >
      {({ mode, tagLineLabel }) => (
        <MicrobiomeRetestSetupStory
          mode={mode}
          tagLineLabel={mode === TaskScreenMode.Completed ? tagLineLabel : undefined}
          retest={retest}
          chooseDate={chooseDate}
        />
      )}
    </GenericTaskScreen>
  );
}

/** Whether the days of the retest have passed without a sample. The member then has to choose a new date. */
function useIsMissed(retest: TestConfiguration | undefined): boolean {
  const { completedEvents } = useParticipantEvents();
  if (!retest?.test_start_date || !canChangeMicrobiomeRetestStartDate(completedEvents, retest)) return false;
  return isPast(calculateRetestOverdueEndDate(newDateWithArgs(retest.test_start_date)));
}

/**
 * Returns the retest whose date was chosen on the day that the diary shows. If there is none, returns the
 * latest retest if it can still be moved, or else the one without a start date.
 */
function useRetestToSetUp(): TestConfiguration | undefined {
  const viewingDate = useJournalViewingDateAsDate();
  const { matchingTestConfig } = useGetMatchingTestConfigForEvent(KEY, viewingDate);
  const { mostRecentTestConfig, nullStartDateConfig } = useTestConfig(viewingDate);
  const { completedEvents } = useParticipantEvents();
  if (matchingTestConfig) return matchingTestConfig;
  const canMove = canChangeMicrobiomeRetestStartDate(completedEvents, mostRecentTestConfig);
  return canMove ? mostRecentTestConfig : nullStartDateConfig;
}
