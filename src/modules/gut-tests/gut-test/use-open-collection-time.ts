import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { findRetestOfTask } from '~/domain/test-programme/retests';
import { useTestConfig } from '~/shared/test-programme/use-test-config';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import '~/translations/en/gut-health-test';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

const KEY = ParticipantEventKey.TaskDoGutHealthTest;

/**
 * Returns a function that opens the time picker, in which members enter when they collected the stool sample.
 */
export function useOpenCollectionTime() {
  const navigation = useAppNavigation();
  const retest = findRetestOfTask(KEY, useTestConfig(useJournalViewingDateAsDate()));
  return (mode: 'time' | 'datetime') =>
    navigation.navigate('TaskMeasurementTimePicker', {
      participantEventKey: KEY,
      miniTitle: t('task-time-measurement.select-time'),
      heading: t('do-gut-health-test.when-collected'),
      description: t('task-time-measurement.enter-exact-time'),
      ctaLabel: t('task-time-measurement.cta-confirm-time'),
      testConfigId: retest?.test_config_id,
      mode,
    });
}
