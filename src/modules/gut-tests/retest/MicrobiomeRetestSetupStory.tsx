import areYouReady from 'assets/images/tasks/retest/microbiome/are-you-ready.png';
import checkIn from 'assets/images/tasks/retest/microbiome/check-in.png';
import pickDate from 'assets/images/tasks/retest/microbiome/pick-date.png';
import testDay from 'assets/images/tasks/retest/microbiome/test-day.png';
import type { StoryCarouselHandle } from 'design-system/blocks/stories/DSStoryCarousel';
import { useRef } from 'react';

import { isGutRetest, type TestConfiguration } from '~/domain/test-programme/retests';
import {
  RETEST_TYPES_WITH_RESEARCH_BLOOD_SAMPLE,
  RETEST_TYPES_WITH_STOOL_SAMPLE,
} from '~/services/testing-cycle/retest-types';
import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { StoryButtons } from '~/shared/task-screens/StoryButtons';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory, type InformationPage, type TaskPage } from '~/shared/task-screens/TaskStory';
import '~/translations/en/microbiome-retest';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

interface Props {
  mode: TaskScreenMode;
  tagLineLabel?: string;
  retest?: TestConfiguration;
  chooseDate: () => void;
}

export function MicrobiomeRetestSetupStory({ mode, tagLineLabel, retest, chooseDate }: Props) {
  const navigation = useAppNavigation();
  const story = useRef<StoryCarouselHandle>(null);
  const invitation: InformationPage = {
    isLocked: true,
    image: areYouReady,
    miniTitle: t('microbiome-retest.setup-task.are-you-ready.mini-title'),
    title: t(
      !retest || isGutRetest(retest)
        ? 'microbiome-retest.setup-task.are-you-ready.title'
        : 'microbiome-retest.setup-task.are-you-ready.title-only-research-blood',
    ),
    body: t('microbiome-retest.setup-task.are-you-ready.body'),
    foot: (
      <StoryButtons
        confirm={{
          text: t('microbiome-retest.setup-task.are-you-ready.cta'),
          onPress: () => story.current?.nextPage(),
        }}
        above={{
          text: t('microbiome-retest.setup-task.are-you-ready.cancel'),
          onPress: navigation.goBack,
        }}
      />
    ),
  };
  const choice: InformationPage = {
    image: pickDate,
    miniTitle: t('microbiome-retest.setup-task.pick-date.mini-title'),
    title: t('microbiome-retest.setup-task.pick-date.title'),
    richBody: 'microbiome-retest.setup-task.pick-date.body',
    foot: (
      <StoryButtons
        confirm={{ text: t('microbiome-retest.setup-task.pick-date.cta'), onPress: chooseDate }}
      />
    ),
  };
  const isDone = mode === TaskScreenMode.Completed;
  const pages: TaskPage[] = [
    { film: StoryVideoTitleKey.MicrobiomeRetestIntro, turnsPageAtEnd: true },
    ...(isDone ? [] : [invitation]),
    {
      image: checkIn,
      miniTitle: t('microbiome-retest.setup-task.check-in.mini-title'),
      title: t('microbiome-retest.setup-task.check-in.title'),
      body: t('microbiome-retest.setup-task.check-in.body'),
    },
    {
      image: testDay,
      miniTitle: t('microbiome-retest.setup-task.test-day.mini-title'),
      ...describeTestDay(retest?.test_configuration_type),
    },
    ...(isDone ? [] : [choice]),
  ];
  return <TaskStory mode={mode} tagLineLabel={tagLineLabel} pages={pages} story={story} />;
}

function describeTestDay(kit: string | undefined) {
  const isAmong = (kits: readonly string[]) => kit !== undefined && kits.includes(kit);
  if (!isAmong(RETEST_TYPES_WITH_RESEARCH_BLOOD_SAMPLE)) {
    return {
      title: t('microbiome-retest.setup-task.test-day.title'),
      body: t('microbiome-retest.setup-task.test-day.body'),
    };
  }
  if (isAmong(RETEST_TYPES_WITH_STOOL_SAMPLE)) {
    return {
      title: t('microbiome-retest.setup-task.test-day.title'),
      body: t('microbiome-retest.setup-task.test-day-with-research-blood.body'),
    };
  }
  return {
    title: t('microbiome-retest.setup-task.test-day-only-research-blood.title'),
    body: t('microbiome-retest.setup-task.test-day-only-research-blood.body'),
  };
}
