import describeCurrentDiet from 'assets/images/tasks/retest/microbiome/describe-current-diet.png';
import healthAssessment from 'assets/images/tasks/retest/microbiome/health-assessment.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useStartSurvey } from '~/shared/task-screens/use-start-survey';
import { useCheckShouldAllowEditTask } from '~/shared/test-programme/use-check-should-allow-edit-task';
import { useTestConfig } from '~/shared/test-programme/use-test-config';
import { useProfile, useStudyCountry } from '~/store/slices/auth-selectors';
import { useJournalViewingDateAsDate } from '~/store/slices/journal';
import '~/translations/en/microbiome-retest';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';

export function RetestDescribeCurrentDietScreen() {
  const start = useStartRetestSurvey(ParticipantEventKey.RetestDescribeCurrentDietSurvey);
  return (
    <GenericTaskScreen
      participantEventKey={ParticipantEventKey.RetestDescribeCurrentDietSurvey}
      image={describeCurrentDiet}
      holdingTitle={t('microbiome-retest.describe-current-diet.title')}
    >
      {(instructions) => (
        <TaskStory
          {...instructions}
          pages={[
            {
              image: describeCurrentDiet,
              miniTitle: t('microbiome-retest.describe-current-diet.mini-title'),
              title: t('microbiome-retest.describe-current-diet.title'),
              body: t('microbiome-retest.describe-current-diet.body'),
              finish: {
                confirm: { text: t('microbiome-retest.describe-current-diet.cta'), onPress: () => start() },
              },
            },
          ]}
        />
      )}
    </GenericTaskScreen>
  );
}

export function RetestHealthAssessmentScreen() {
  const participantEventKey = ParticipantEventKey.RetestHealthAssessmentSurvey;
  const startSurvey = useStartRetestSurvey(participantEventKey);
  const canRetake = useCheckShouldAllowEditTask({ participantEventKey });
  const country = useStudyCountry() ?? 'US';
  const sex = useProfile()?.sex;
  const start = () => startSurvey({ country, sex });
  return (
    <GenericTaskScreen
      participantEventKey={participantEventKey}
      image={healthAssessment}
      holdingTitle={t('microbiome-retest.health-assessment.title')}
      completedBody={canRetake ? t('holding-page-content.retake-survey-summary') : undefined}
      editLabel={t('holding-page-content.retake-survey')}
      editOptions={[{ label: t('microbiome-retest.health-assessment.edit-option-redo'), onPress: start }]}
    >
      {(instructions) => (
        <TaskStory
          {...instructions}
          pages={[
            {
              image: healthAssessment,
              miniTitle: t('microbiome-retest.health-assessment.mini-title'),
              title: t('microbiome-retest.health-assessment.title'),
              body: t('microbiome-retest.health-assessment.body'),
              finish: {
                confirm: { text: t('microbiome-retest.health-assessment.cta'), onPress: start },
              },
            },
          ]}
        />
      )}
    </GenericTaskScreen>
  );
}

/** Returns a function that opens a survey. The form also gets the retest's `testing_cycle`. */
function useStartRetestSurvey(participantEventKey: string) {
  const startSurvey = useStartSurvey(participantEventKey);
  const { activeTestConfig: retest } = useTestConfig(useJournalViewingDateAsDate());
  return (more: Readonly<Record<string, string | undefined>> = {}) =>
    startSurvey({
      fields: { testing_cycle: retest?.testing_cycle, ...more },
      isOfViewingDay: true,
      testConfigId: retest?.test_config_id,
    });
}
