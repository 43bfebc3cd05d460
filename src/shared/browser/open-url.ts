import { analyticsService } from '~/analytics/classic/analytics-service';
import { openInAppBrowser, type InAppBrowserOptions } from '~/platform/browser/in-app-browser';
import { openWithPhone } from '~/platform/browser/open-with-phone';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import { getHelpCentreArticleId } from '~/utils/external-urls';

/** Browser options for referral offers, explanations of scores and lessons. */
export const PushableBrowserOptions: InAppBrowserOptions = {
  dismissButtonStyle: 'done',
  readerMode: false,
  enableBarCollapsing: false,
  showTitle: true,
  enableDefaultShareMenuItem: true,
};

/** Opens help-centre articles in the support chat. Calls `open` for all other URLs. */
async function openArticleOr(url: string, open: () => Promise<void>) {
  const articleId = getHelpCentreArticleId(url);
  await (articleId ? openKivArticle(articleId) : open());
}

/** Opens the URL with the phone's app for it. If that fails, reports the error and rejects. */
export async function openUrlInDefaultBrowser(url: string): Promise<void> {
  try {
    await openArticleOr(url, () => openWithPhone(url));
  } catch (cause) {
    sentryService.captureException({ title: 'openUrlInDefaultBrowser Error', cause });
    throw cause;
  }
}

/**
 * Opens a web page without leaving the app. If that isn't possible, tries `openUrlInDefaultBrowser`. Never
 * rejects.
 */
export async function openUrlInAppBrowser(url: string, options?: InAppBrowserOptions): Promise<void> {
  analyticsService.track({ type: 'url_opened', url });
  try {
    await openArticleOr(url, () => {
      if (!/^https?:\/\//.test(url)) throw new Error(`Invalid URL: ${url}`);
      return openInAppBrowser(url, options);
    });
  } catch (cause) {
    sentryService.captureException({ title: 'openUrlInAppBrowser Error', cause });
    await openUrlInDefaultBrowser(url).catch(() => undefined);
  }
}
