import sensorChecked from 'assets/images/tasks/task/check-blood-sugar-sensor/check_sensor_preview.png';
import sensorIsWorking from 'assets/images/tasks/task/check-blood-sugar-sensor-is-working/check_blood_sugar_sensor_is_working_preview.png';
import type { StoryCarouselHandle } from 'design-system/blocks/stories/DSStoryCarousel';
import { useRef } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { CgmSensorType } from '~/domain/test-programme/study';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import { GenericTaskScreen } from '~/shared/task-screens/GenericTaskScreen';
import { StoryButtons } from '~/shared/task-screens/StoryButtons';
import type { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import { useCompleteTask } from '~/shared/task-screens/use-complete-task';
import { useResetOption } from '~/shared/task-screens/use-reset-option';
import '~/translations/en/blood-sugar-sensor';
import { t } from '~/translations/i18n';

import { useSensor } from '../use-sensor';
import { checkSensorPages } from './check-sensor-pages';

const KEY = ParticipantEventKey.TaskCheckBloodSugarSensor;

/** Asks whether the new sensor works, and explains its readings. */
export function CheckBloodSugarSensorScreen() {
  return (
    <GenericTaskScreen
      participantEventKey={KEY}
      image={sensorIsWorking}
      completedImage={sensorChecked}
      holdingTitle={t('check-blood-sugar-sensor-is-working.holding-title-preview')}
      editOptions={[useResetOption()]}
    >
      {(instructions) => <CheckSensorStory {...instructions} />}
    </GenericTaskScreen>
  );
}

function CheckSensorStory(instructions: { mode: TaskScreenMode; tagLineLabel?: string }) {
  const story = useRef<StoryCarouselHandle>(null);
  const complete = useCompleteTask(KEY);
  const { type, isInBritain } = useSensor();
  const origin = `check_blood_sugar_sensor_libre_${type === CgmSensorType.LIBRE_3 ? 3 : 1}_not_working`;
  const answers = (
    <StoryButtons
      confirm={{
        text: t('check-blood-sugar-sensor-is-working.confirm-working-button'),
        onPress: () => story.current?.nextPage(),
      }}
      otherwise={{
        text: t('check-blood-sugar-sensor-is-working.not-working-button'),
        onPress: () => openIntercomChat(origin),
      }}
    />
  );
  if (!type) return null;
  const pages = checkSensorPages[type]({
    isInBritain,
    answers,
    finish: { confirm: { text: t('check-blood-sugar-sensor-is-working.cta-complete'), onPress: complete } },
  });
  return <TaskStory {...instructions} pages={pages} story={story} />;
}
