import { analyticsService } from '~/analytics/classic/analytics-service';
import { openInAppBrowser, type InAppBrowserOptions } from '~/platform/browser/in-app-browser';
import { openWithPhone } from '~/platform/browser/open-with-phone';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { openKivArticle } from '~/shared/support/kiv-intercom';
import { getHelpCentreArticleId } from '~/utils/external-urls';

/** How referral offers, explanations of scores and lessons are shown. */
export const PushableBrowserOptions: InAppBrowserOptions = {
  dismissButtonStyle: 'done',
  readerMode: false,
  enableBarCollapsing: false,
  showTitle: true,
  enableDefaultShareMenuItem: true,
};

/** Help-centre articles open inside the support chat, never in a browser. */
async function openArticleOr(url: string, open: () => Promise<void>) {
  const articleId = getHelpCentreArticleId(url);
  await (articleId ? openKivArticle(articleId) : open());
}

/** Opens the address in what the phone has for it. Failures are reported and reach the caller. */
export async function openUrlInDefaultBrowser(url: string): Promise<void> {
  try {
    await openArticleOr(url, () => openWithPhone(url));
  } catch (cause) {
    sentryService.captureException({ title: 'openUrlInDefaultBrowser Error', cause });
    throw cause;
  }
}

/** Opens a page without leaving the app; what can't be shown there goes to the phone. Never fails. */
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
