import picture1 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_1_ns.png';
import picture3 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_3.png';
import picture4 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_4.png';

import { safetyPage } from '~/shared/task-screens/safety-pages';
import { TaskStory } from '~/shared/task-screens/TaskStory';
import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';

import {
  describePhase,
  useStartDateStory,
  useTestDayPhase,
  type StartDateStoryProps,
} from './use-start-date-story';

/** Explains the test to members without a blood-sugar sensor. Their test has two phases. */
export function SelectStudyStartDateContentNS(props: StartDateStoryProps) {
  const { frame, sayNotReady, nextButton } = useStartDateStory(props);
  const testDayPhase = useTestDayPhase(picture3);
  const title = t('select-study-start-date.clear-testing-b-flow.title-1-ns');
  const choose = {
    text: t('select-study-start-date.clear-testing.button-ready'),
    onPress: props.showDatePicker,
  };
  const wait = { text: t('select-study-start-date.clear-testing.button-not-ready'), onPress: sayNotReady };
  return (
    <TaskStory
      {...frame}
      pages={[
        { ...describePhase(1, picture1), title, foot: nextButton },
        safetyPage('test'),
        // The usual title begins with "The next day", because it follows the day on which the sensor is
        // applied.
        { ...testDayPhase, title: t('select-study-start-date.clear-testing-b-flow.title-3-ns') },
        { ...describePhase(4, picture4), finish: { confirm: choose, above: wait } },
      ]}
    />
  );
}
