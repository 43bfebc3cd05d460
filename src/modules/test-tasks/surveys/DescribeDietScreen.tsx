import describeDiet0 from 'assets/images/tasks/task/describe-diet/describe_diet_0.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useStartSurvey } from '~/shared/task-screens/use-start-survey';
import '~/translations/en/test-surveys';
import { t } from '~/translations/i18n';

const KEY = ParticipantEventKey.TaskDescribeYourDiet;

/** Asks what the member usually eats. The answers can't be changed. */
export function DescribeDietScreen() {
  const startSurvey = useStartSurvey(KEY);
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={describeDiet0}
      holdingTitle={t('describe-diet-task.holding-title')}
    >
      {(instructions) => (
        <TaskStory
          {...instructions}
          pages={[
            {
              image: describeDiet0,
              miniTitle: t('describe-diet-task.mini-title'),
              title: t('describe-diet-task.title'),
              body: t('describe-diet-task.description'),
              finish: {
                confirm: {
                  text: t('describe-diet-task.cta-tell-us'),
                  onPress: () => startSurvey({ isOfViewingDay: true }),
                },
              },
            },
          ]}
        />
      )}
    </GenericTaskScreen>
  );
}
