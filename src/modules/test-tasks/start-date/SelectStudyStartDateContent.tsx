import picture1 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_1.png';
import picture2 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_2.png';
import picture3 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_3.png';
import picture4 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_4.png';
import picture5 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_5.png';
import { useState } from 'react';

import { CgmSensorType } from '~/domain/test-programme/study';
import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { safetyPage } from '~/shared/task-screens/safety-pages';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory, type FilmPage } from '~/shared/task-screens/TaskStory';
import { selectCgmSensorType } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';

import {
  describePhase,
  useStartDateStory,
  useTestDayPhase,
  type StartDateStoryProps,
} from './use-start-date-story';

const FILM_PAGE = 'choose-your-start-date-1';

/** Explains the test to members with a blood-sugar sensor. Their test has three phases. */
export function SelectStudyStartDateContent(props: StartDateStoryProps) {
  const { frame, sayNotReady, nextButton } = useStartDateStory(props);
  const [isFilmShown, setIsFilmShown] = useState(false);
  const calibratesLong = useAppSelector(selectCgmSensorType) === CgmSensorType.LIBRE_14_DAY;
  const isUndecided = props.mode === TaskScreenMode.Incomplete;

  const choices: Pick<FilmPage, 'button' | 'otherwise'> = {
    button: {
      text: t('select-study-start-date.clear-testing.button-choose-date'),
      accessibilityHint: t('select-study-start-date.clear-testing.button-ready-accessibility-hint'),
      onPress: props.showDatePicker,
    },
    otherwise: {
      text: t('select-study-start-date.clear-testing.button-not-ready'),
      accessibilityHint: t('select-study-start-date.clear-testing.button-not-ready-accessibility-hint'),
      onPress: sayNotReady,
    },
  };
  const sensorPhase = describePhase(2, picture2);
  const testDayPhase = useTestDayPhase(picture3);
  return (
    <TaskStory
      {...frame}
      onClose={isFilmShown && isUndecided ? sayNotReady : frame.onClose}
      onPageChanged={(pageId) => setIsFilmShown(pageId === FILM_PAGE)}
      pages={[
        { ...describePhase(1, picture1), foot: nextButton },
        safetyPage('test'),
        calibratesLong
          ? { ...sensorPhase, body: t('select-study-start-date.clear-testing-b-flow.body-2-14-day') }
          : sensorPhase,
        testDayPhase,
        describePhase(4, picture4),
        describePhase(5, picture5),
        {
          id: FILM_PAGE,
          film: StoryVideoTitleKey.ChooseYourStartDate1,
          progressText: t('select-study-start-date.clear-testing.choose-test-date'),
          ...(isUndecided && choices),
        },
      ]}
    />
  );
}
