import { useIsFocused } from '@react-navigation/native';
import picture1 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_1.png';
import picture2 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_2.png';
import picture3 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_3.png';
import picture4 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_4.png';
import picture5 from 'assets/images/tasks/task/study-start-clear-testing/study_start_clear_testing_5.png';
import { DSStoryCarousel } from 'design-system';
import type { DSButtonProps } from 'design-system/blocks/buttons/DSButton';
import { useState } from 'react';

import { CgmSensorType } from '~/domain/test-programme/study';
import { StoryVideoPage } from '~/shared/story-video/StoryVideoPage';
import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { useStoryVideoContentForKey } from '~/shared/story-video/use-story-video-content';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { selectCgmSensorType } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/study-start-date';
import { t } from '~/translations/i18n';

import { useStartDateStory, type StartDateStoryProps } from './use-start-date-story';

const FILM_PAGE = 'choose-your-start-date-1';

/** For members with a blood-sugar sensor, whose test has three phases. */
export function SelectStudyStartDateContent(props: StartDateStoryProps) {
  const { carousel, close, sayNotReady, getPage, nextButton } = useStartDateStory(props);
  const film = useStoryVideoContentForKey(StoryVideoTitleKey.ChooseYourStartDate1);
  const [isFilmShown, setIsFilmShown] = useState(false);
  const isFocused = useIsFocused();
  const calibratesLong = useAppSelector(selectCgmSensorType) === CgmSensorType.LIBRE_14_DAY;
  const isUndecided = props.mode === TaskScreenMode.Incomplete;

  const choices: DSButtonProps[] = [
    {
      text: t('select-study-start-date.clear-testing.button-not-ready'),
      accessibilityHint: t('select-study-start-date.clear-testing.button-not-ready-accessibility-hint'),
      variant: 'tertiary',
      size: 'xl',
      onPress: sayNotReady,
    },
    {
      text: t('select-study-start-date.clear-testing.button-choose-date'),
      accessibilityHint: t('select-study-start-date.clear-testing.button-ready-accessibility-hint'),
      variant: 'primary',
      size: 'xl',
      onPress: props.showDatePicker,
    },
  ];
  return (
    <DSStoryCarousel
      ref={carousel}
      onPressClose={isFilmShown && isUndecided ? sayNotReady : close}
      onPageChanged={({ pageId }) => setIsFilmShown(pageId === FILM_PAGE)}
      pages={[
        getPage({ number: 1, image: picture1, bottomView: nextButton }),
        getPage({
          number: 2,
          image: picture2,
          body: calibratesLong ? t('select-study-start-date.clear-testing-b-flow.body-2-14-day') : undefined,
        }),
        getPage({ number: 3, image: picture3 }),
        getPage({ number: 4, image: picture4 }),
        getPage({ number: 5, image: picture5 }),
        {
          pageId: FILM_PAGE,
          colorMode: 'Dark',
          progressBarText: t('select-study-start-date.clear-testing.choose-test-date'),
          page: (
            <StoryVideoPage
              url={film.streamingUrl}
              subtitleUrl={film.subtitlesUrl}
              shouldPlay={isFilmShown && isFocused}
              carouselRef={carousel}
            />
          ),
          bottomActions: isUndecided ? { buttons: choices } : undefined,
        },
      ]}
    />
  );
}
