import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import { StoryVideoTitleKey } from '~/shared/story-video/story-video-title-key';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import { FilmScreen } from '~/shared/task-screens/FilmScreen';
import { selectHasNightingGaleBloodTest } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/test-day-films';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

const RESEARCH_TEST_DAY_ARTICLE = '1000012';

/** The film for the day before the test. */
export function SetupDayVideoScreen() {
  const { url } = useAppRoute<'SetupDayVideo'>().params ?? {};
  return (
    <FilmScreen
      film={StoryVideoTitleKey.SetupDay}
      button={
        url
          ? {
              text: t('setup-day-video.button-1'),
              accessibilityHint: t('setup-day-video.button-1-accessibility-hint'),
              onPress: () => openUrlInAppBrowser(url),
            }
          : undefined
      }
    />
  );
}

/** The film for the morning of the test day. */
export function TestDayVideoScreen() {
  const { url } = useAppRoute<'TestDayVideo'>().params ?? {};
  const hasResearchBloodTest = useAppSelector(selectHasNightingGaleBloodTest);
  const openInstructions = hasResearchBloodTest
    ? () => openKivArticle(RESEARCH_TEST_DAY_ARTICLE)
    : url && (() => openUrlInAppBrowser(url));
  return (
    <FilmScreen
      film={StoryVideoTitleKey.StartOfTestDay}
      button={
        openInstructions
          ? {
              text: t('test-day-video.button-1'),
              accessibilityHint: t('test-day-video.button-1-accessibility-hint'),
              onPress: openInstructions,
            }
          : undefined
      }
    />
  );
}

/** The film for the end of the test day. */
export function TestDayFinishedVideoScreen() {
  const { popToTop } = useAppNavigation();
  return (
    <FilmScreen
      onClose={popToTop}
      film={StoryVideoTitleKey.EndOfTestDay}
      progressText={t('test-day-finished-video.progress-bar-text')}
      button={{
        text: t('test-day-finished-video.button'),
        accessibilityHint: t('test-day-finished-video.button-accessibility-hint'),
        onPress: popToTop,
      }}
    />
  );
}
