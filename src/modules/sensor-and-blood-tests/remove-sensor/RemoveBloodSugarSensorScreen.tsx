import goodbye from 'assets/images/tasks/task/remove-blood-sugar-sensor/return_sensor_1.png';
import takeOffBandage from 'assets/images/tasks/task/remove-blood-sugar-sensor/return_sensor_2.png';
import peelAway from 'assets/images/tasks/task/remove-blood-sugar-sensor/return_sensor_3.png';
import dry from 'assets/images/tasks/task/remove-blood-sugar-sensor/return_sensor_4.png';
import throwAway from 'assets/images/tasks/task/remove-blood-sugar-sensor/return_sensor_holding.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { TaskStory, type InformationPage } from '~/shared/task-screens/TaskStory';
import { useCompleteTask } from '~/shared/task-screens/use-complete-task';
import { useResetOption } from '~/shared/task-screens/use-reset-option';
import { useTimelineContentForKey } from '~/shared/test-programme/timeline/use-timeline-content';
import '~/translations/en/blood-sugar-sensor';
import '~/translations/en/task-screens';
import { t } from '~/translations/i18n';

const KEY = ParticipantEventKey.TaskRemoveBloodSugarSensor;

/** Explains how to take off the sensor. */
export function RemoveBloodSugarSensorScreen() {
  const complete = useCompleteTask(KEY);
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={throwAway}
      holdingTitle={useTimelineContentForKey(KEY)?.name ?? ''}
      editOptions={[useResetOption()]}
    >
      {(instructions) => <TaskStory {...instructions} pages={removeSensorPages(complete)} />}
    </GenericTaskScreen>
  );
}

const removeSensorPages = (complete: () => Promise<void>): InformationPage[] => [
  {
    image: goodbye,
    miniTitle: t('remove-blood-sugar-sensor.goodbye'),
    title: t('remove-blood-sugar-sensor.remove-title'),
    body: t('remove-blood-sugar-sensor.remove-body'),
  },
  {
    image: takeOffBandage,
    miniTitle: t('remove-blood-sugar-sensor.step-1'),
    title: t('remove-blood-sugar-sensor.step-1-title'),
  },
  {
    image: peelAway,
    miniTitle: t('remove-blood-sugar-sensor.step-2'),
    title: t('remove-blood-sugar-sensor.step-2-title'),
  },
  {
    image: dry,
    miniTitle: t('remove-blood-sugar-sensor.step-3'),
    title: t('remove-blood-sugar-sensor.step-3-title'),
  },
  {
    image: throwAway,
    miniTitle: t('remove-blood-sugar-sensor.step-4'),
    title: t('remove-blood-sugar-sensor.LL-title'),
    body: t('remove-blood-sugar-sensor.LL-body'),
    finish: { confirm: { text: t('task-time-measurement.cta-complete'), onPress: complete } },
  },
];
