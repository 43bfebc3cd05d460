import createProfile1 from 'assets/images/tasks/task/create-profile/create_profile_1.png';
import { useEffect } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useStartSurvey } from '~/shared/task-screens/use-start-survey';
import { advancedHealthAssessmentSurvey } from '~/shared/test-programme/set-meals/task-images';
import { useCheckShouldAllowEditTask } from '~/shared/test-programme/use-check-should-allow-edit-task';
import { useProfile } from '~/store/slices/auth-selectors';
import '~/translations/en/task-screens';
import '~/translations/en/test-surveys';
import { t } from '~/translations/i18n';
import { useAppRoute } from '~/utils/navigation';

const { SurveyCompleteAdvancedHealthAssessment, TaskCompleteHealthAssessment } = ParticipantEventKey;

const surveys: readonly string[] = [SurveyCompleteAdvancedHealthAssessment, TaskCompleteHealthAssessment];

/** Opens a survey about the member's health. As long as it can be changed, members can take it again. */
export function SurveyTaskScreen() {
  const { participantEventKey } = useAppRoute<'SurveyTask'>().params;
  const sex = useProfile()?.sex;
  const isAdvanced = participantEventKey === SurveyCompleteAdvancedHealthAssessment;
  const texts = isAdvanced ? 'advanced-health-assessment-survey-task' : 'health-assessment-survey-task';
  const image = isAdvanced ? advancedHealthAssessmentSurvey : createProfile1;
  useEffect(() => {
    if (!surveys.includes(participantEventKey))
      sentryService.captureMessage(`Missing survey content for ${participantEventKey}.`);
  }, [participantEventKey]);
  const canRetake = useCheckShouldAllowEditTask({ participantEventKey });
  const openSurvey = useStartSurvey(participantEventKey);
  const startSurvey = () => openSurvey({ fields: isAdvanced ? { sex } : undefined });
  return (
    <GenericTaskScreen
      participantEventKey={participantEventKey}
      image={image}
      completedBody={canRetake ? t('holding-page-content.retake-survey-summary') : undefined}
      editOptions={[{ label: t('holding-page-content.retake-survey'), onPress: startSurvey }]}
    >
      {(instructions) => (
        <TaskStory
          {...instructions}
          pages={[
            {
              image,
              miniTitle: t(`${texts}.mini-title`),
              title: t(`${texts}.title-1`),
              body: t(`${texts}.body-1`),
              finish: { confirm: { text: t(`${texts}.cta`), onPress: startSurvey } },
            },
          ]}
        />
      )}
    </GenericTaskScreen>
  );
}
