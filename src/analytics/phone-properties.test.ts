import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import * as phone from '~/platform/notifications';
import { clearVendorCalls, getVendorCalls } from '~/platform/vendor-calls';
import * as buildInfo from '~/utils/build-info';

import { getAppProperties as getClassicAppProperties } from './classic/app-properties';
import { getAppProperties as getFreemiumAppProperties } from './freemium/app-properties';
import { setupBrazeNotifications } from './setup-braze-notifications';

afterEach(() => jest.restoreAllMocks());

it('describes the phone and the build, and omits an invalid build date', async () => {
  const known = { platform: 'android', revision: '1.0.0', languageLocale: 'en-US', regionCode: 'US' };
  const bundle_built_at = '2025-03-05T10:00:00.000Z';
  jest.replaceProperty(buildInfo, 'buildDate', bundle_built_at);
  expect(await getClassicAppProperties()).toMatchObject({ ...known, app_variant: 'beta', bundle_built_at });
  expect(getFreemiumAppProperties()).toMatchObject({ ...known, app: 'KIV Freemium Beta', bundle_built_at });

  clearCrashReports();
  jest.replaceProperty(buildInfo, 'buildDate', 'yesterday');
  for (const properties of [await getClassicAppProperties(), getFreemiumAppProperties()]) {
    expect(properties).toMatchObject(known);
    expect(properties).not.toHaveProperty('bundle_built_at');
  }
  expect(getCrashReports()).toHaveLength(2);
});

it('members get marketing pushes only if they allow notifications', async () => {
  clearVendorCalls();
  const permission = jest.spyOn(phone, 'getNotificationPermission');
  permission.mockResolvedValue({ status: 'denied', canAskAgain: false });
  await setupBrazeNotifications();
  expect(getVendorCalls()).toEqual([]);
  permission.mockResolvedValue({ status: 'granted', canAskAgain: true });
  await setupBrazeNotifications();
  expect(getVendorCalls()).toMatchObject([
    { operation: 'setPushSubscription', details: { state: 'optedin' } },
  ]);
});
