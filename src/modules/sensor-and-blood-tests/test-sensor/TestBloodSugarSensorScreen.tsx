import preview from 'assets/images/tasks/task/check-blood-sugar-sensor/check_sensor_preview.png';
import libre3ReadingGB from 'assets/images/tasks/task/check-blood-sugar-sensor/check_sensor_l3_gb.png';
import libre3Reading from 'assets/images/tasks/task/check-blood-sugar-sensor/check_sensor_l3_us.png';
import readyToScan from 'assets/images/tasks/task/check-blood-sugar-sensor/check_sensor_ll_1_android.png';
import scanning from 'assets/images/tasks/task/check-blood-sugar-sensor/check_sensor_ll_2.png';
import readingGB from 'assets/images/tasks/task/check-blood-sugar-sensor/check_sensor_ll_3_gb.png';
import reading from 'assets/images/tasks/task/check-blood-sugar-sensor/check_sensor_ll_3_us.png';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { CgmSensorType } from '~/domain/test-programme/study';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import type { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory, type InformationPage } from '~/shared/task-screens/TaskStory';
import { useCompleteTask } from '~/shared/task-screens/use-complete-task';
import { useResetOption } from '~/shared/task-screens/use-reset-option';
import '~/translations/en/blood-sugar-sensor';
import { t } from '~/translations/i18n';

import { useSensor } from '../use-sensor';

const KEY = ParticipantEventKey.TaskTestBloodSugarSensor;

/** Explains how to take the first sensor reading of the test day. */
export function TestBloodSugarSensorScreen() {
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={preview}
      holdingTitle={t('test-blood-sugar-sensor.holding-task-title-preview')}
      editOptions={[useResetOption()]}
    >
      {(instructions) => <TestSensorStory {...instructions} />}
    </GenericTaskScreen>
  );
}

function TestSensorStory(instructions: { mode: TaskScreenMode; tagLineLabel?: string }) {
  const complete = useCompleteTask(KEY);
  const { type, isInBritain } = useSensor();
  const origin = `test_blood_sugar_sensor_${type === CgmSensorType.LIBRE_3 ? 'l3' : 'll'}_cta_error`;
  const finish = {
    confirm: { text: t('test-blood-sugar-sensor.cta'), onPress: complete },
    otherwise: {
      text: t('test-blood-sugar-sensor.cta-error'),
      onPress: () => openIntercomChat(origin, 'chat'),
    },
  };
  if (!type) return null;
  return <TaskStory {...instructions} pages={testSensorPages[type](isInBritain, finish)} />;
}

type Pages = (isInBritain: boolean, finish: InformationPage['finish']) => InformationPage[];

const testSensorPages: Readonly<Record<CgmSensorType, Pages>> = {
  LIBRE_14_DAY: (isInBritain, finish) => [
    {
      image: readyToScan,
      miniTitle: t('test-blood-sugar-sensor-ll.step-1'),
      title: t('test-blood-sugar-sensor-ll.title-1'),
      body: t('test-blood-sugar-sensor-ll.body-1-android'),
    },
    {
      image: scanning,
      miniTitle: t('test-blood-sugar-sensor-ll.step-2'),
      title: t('test-blood-sugar-sensor-ll.title-2'),
      body: t('test-blood-sugar-sensor-ll.body-2'),
    },
    {
      image: isInBritain ? readingGB : reading,
      miniTitle: t('test-blood-sugar-sensor-ll.step-3'),
      title: t('test-blood-sugar-sensor-ll.title-3'),
      body: t('test-blood-sugar-sensor-ll.body-3'),
      finish,
    },
  ],
  LIBRE_2_PLUS: (isInBritain, finish) => [
    {
      image: isInBritain ? readingGB : reading,
      miniTitle: t('test-blood-sugar-sensor-libre-2-plus.step-1'),
      title: t('test-blood-sugar-sensor-libre-2-plus.title-1'),
      body: t('test-blood-sugar-sensor-libre-2-plus.body-1'),
      finish,
    },
  ],
  LIBRE_3: (isInBritain, finish) => [
    {
      image: isInBritain ? libre3ReadingGB : libre3Reading,
      miniTitle: t('test-blood-sugar-sensor-l3.mini-title'),
      title: t('test-blood-sugar-sensor-l3.title'),
      body: t('test-blood-sugar-sensor-l3.body'),
      finish,
    },
  ],
};
