import { nativeBuildVersion } from '~/platform/app-info';
import { getUpdateManifest } from '~/platform/app-info/update-manifest';
import { startCrashReports } from '~/platform/crash-reports/start';
import { settings } from '~/platform/settings';
import { BuildName, isAlphaBuild, isNotProdBuild, ManifestRevisionId } from '~/utils/build-info';

/** Starts crash reports. Test builds send all errors, production builds 1% of them. */
export function initSentry() {
  const isTestBuild = isNotProdBuild();
  startCrashReports({
    enabled: true,
    dsn: settings.crashReportDsn,
    environment: isAlphaBuild() ? 'alpha' : isTestBuild ? 'stage' : 'production',
    release: `${BuildName}-${ManifestRevisionId}`,
    dist: getUpdateManifest().id ?? nativeBuildVersion ?? undefined,
    debug: isTestBuild,
    enableAutoSessionTracking: true,
    enableAppHangTracking: true,
    sendDefaultPii: true,
    sampleRate: isTestBuild ? 1 : 0.01,
    tracesSampleRate: isTestBuild ? 1 : 0.1,
    replaysSessionSampleRate: isTestBuild ? 1 : 0.1,
    replaysOnErrorSampleRate: 1,
    replayMasks: ['text', 'images', 'vectors'],
    tracePropagationTargets: [
      'localhost',
      settings.unifiedHost,
      settings.monolithHost,
      settings.gatewayHost,
      '/',
    ],
    traceRequests: false,
  });
}
