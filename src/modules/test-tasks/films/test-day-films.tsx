import { DSScreen } from 'design-system';

import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { TaskStory, type FilmPage } from '~/shared/task-screens/TaskStory';
import { selectHasNightingGaleBloodTest } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/test-day-films';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

const RESEARCH_TEST_DAY_ARTICLE = '1000012';

function FilmScreen({ page, onClose }: { page: FilmPage; onClose?: () => void }) {
  return (
    <DSScreen scrollDisabled horizontalPadding={false} disableInsets>
      <TaskStory mode={TaskScreenMode.Incomplete} pages={[{ ...page, isLocked: true }]} onClose={onClose} />
    </DSScreen>
  );
}

/** On the day before the test. */
export function SetupDayVideoScreen() {
  const { url } = useAppRoute<'SetupDayVideo'>().params ?? {};
  return (
    <FilmScreen
      page={{
        id: 'setup-video',
        film: StoryVideoTitleKey.SetupDay,
        button: url
          ? {
              text: t('setup-day-video.button-1'),
              accessibilityHint: t('setup-day-video.button-1-accessibility-hint'),
              onPress: () => openUrlInAppBrowser(url),
            }
          : undefined,
      }}
    />
  );
}

/** On the morning of the test. */
export function TestDayVideoScreen() {
  const { url } = useAppRoute<'TestDayVideo'>().params ?? {};
  const hasResearchBloodTest = useAppSelector(selectHasNightingGaleBloodTest);
  const openInstructions = hasResearchBloodTest
    ? () => openKivArticle(RESEARCH_TEST_DAY_ARTICLE)
    : url && (() => openUrlInAppBrowser(url));
  return (
    <FilmScreen
      page={{
        id: 'test-day-video',
        film: StoryVideoTitleKey.StartOfTestDay,
        button: openInstructions
          ? {
              text: t('test-day-video.button-1'),
              accessibilityHint: t('test-day-video.button-1-accessibility-hint'),
              onPress: openInstructions,
            }
          : undefined,
      }}
    />
  );
}

/** Once all of the test day is done. */
export function TestDayFinishedVideoScreen() {
  const { popToTop } = useAppNavigation();
  return (
    <FilmScreen
      onClose={popToTop}
      page={{
        id: 'test-day-finished-video',
        film: StoryVideoTitleKey.EndOfTestDay,
        progressText: t('test-day-finished-video.progress-bar-text'),
        button: {
          text: t('test-day-finished-video.button'),
          accessibilityHint: t('test-day-finished-video.button-accessibility-hint'),
          onPress: popToTop,
        },
      }}
    />
  );
}
