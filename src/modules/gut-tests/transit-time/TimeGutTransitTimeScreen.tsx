import blueCookies from 'assets/images/tasks/task/time_gut_transit_time/time_gut_transit_time_1.png';
import blueStool from 'assets/images/tasks/task/time_gut_transit_time/time_gut_transit_time_2.png';
import notSeen from 'assets/images/tasks/task/time_gut_transit_time/time_gut_transit_time_3.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useCompleteTask } from '~/shared/task-screens/use-complete-task';
import { useResetOption } from '~/shared/task-screens/use-reset-option';
import '~/translations/en/log-gut-transit-time';
import { t } from '~/translations/i18n';

const KEY = ParticipantEventKey.TaskTimeGutTransitTime;

/** Explains what the blue cookies are for, and asks the member to look out for blue stool. */
export function TimeGutTransitTimeScreen() {
  const complete = useCompleteTask(KEY);
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={blueCookies}
      holdingTitle={t('time-gut-transit-time.holding-task-title-preview')}
      editOptions={[useResetOption()]}
    >
      {(instructions) => (
        <TaskStory
          {...instructions}
          pages={[
            {
              image: blueCookies,
              miniTitle: t('time-gut-transit-time.step-1'),
              title: t('time-gut-transit-time.title-1'),
              body: t('time-gut-transit-time.body-1'),
            },
            {
              image: blueStool,
              miniTitle: t('time-gut-transit-time.step-2'),
              title: t('time-gut-transit-time.title-2'),
              richBody: 'time-gut-transit-time.body-2',
            },
            {
              image: notSeen,
              miniTitle: t('time-gut-transit-time.step-3'),
              title: t('time-gut-transit-time.title-3'),
              richBody: 'time-gut-transit-time.body-3',
              finish: { confirm: { text: t('time-gut-transit-time.cta-complete'), onPress: complete } },
            },
          ]}
        />
      )}
    </GenericTaskScreen>
  );
}
