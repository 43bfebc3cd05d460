import { sentryService } from '~/platform/crash-reports/sentry-service';
import {
  installAttribution,
  type AttributedDeepLink,
  type InstallConversion,
} from '~/platform/install-attribution';
import { settings } from '~/platform/settings';
import { isNotProdBuild } from '~/utils/build-info';

import type { Properties } from '../properties';

const appsFlyerEventWhitelist: ReadonlySet<string> = new Set([
  'Onboarding_Flow_Viewed',
  'Confirm_Screen_Meal_Submitted',
  'AccountCreated_Screen_Viewed',
  'First_Meal_Log_Submitted',
]);

export function trackAppsFlyerInAppEvent(name: string) {
  if (isNotProdBuild() || !appsFlyerEventWhitelist.has(name)) return;
  installAttribution.logEvent(`af_${name.toLowerCase()}`, {});
}

/**
 * Whether the link belongs to a campaign. The attribution service resolves such links, and `openLink` gets
 * the result.
 */
export const isAppsFlyerDeepLink = (url: string | undefined) => url?.includes('af_deeplink=true') ?? false;

interface AttributionCallbacks {
  openLink: (appLink: string, firedAt: Date) => void;
  onInstall: (data: Properties) => void;
  onLinkData: (data: Properties) => void;
}

function readInstallConversion({ status, data }: InstallConversion, onInstall: (data: Properties) => void) {
  if (status === 'failure') return;
  try {
    const isFirstLaunch: unknown = JSON.parse(String(data.is_first_launch));
    if (data.campaign != null && isFirstLaunch === true) onInstall(data);
  } catch (cause) {
    sentryService.captureException({
      title: 'Error processing AppsFlyer install conversion data:',
      cause,
    });
  }
}

function readDeepLink(
  { status, deepLinkStatus, data }: AttributedDeepLink,
  { openLink, onLinkData }: AttributionCallbacks,
) {
  if (status === 'failure' || deepLinkStatus === 'NOT_FOUND' || !data.deep_link_value) return;
  onLinkData(data);
  openLink(`kiv://${String(data.deep_link_value)}`, new Date());
}

/** Initialises the attribution service. Returns a function that removes the callbacks. */
export function initAndSubscribeAppsFlyer(callbacks: AttributionCallbacks): () => void {
  const unsubscribers = [
    installAttribution.onInstallConversion((result) => readInstallConversion(result, callbacks.onInstall)),
    installAttribution.onDeepLink((result) => readDeepLink(result, callbacks)),
  ];
  installAttribution
    .initialise({
      devKey: settings.attributionKey,
      isDebug: false,
      appId: settings.appStoreId,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: 10,
      manualStart: true,
    })
    .catch(sentryService.reportAs({ title: 'AppsFlyer initialisation error' }));
  return () => unsubscribers.forEach((unsubscribe) => unsubscribe());
}
