import { Linking } from 'react-native';

import { getCrashReports } from '~/platform/crash-reports/reports';
import {
  deliverAttributedDeepLink,
  deliverInstallConversion,
  installAttribution,
} from '~/platform/install-attribution';

import { initAndSubscribeAppsFlyer } from './install-attribution';

const callbacks = { openLink: jest.fn(), onInstall: jest.fn(), onLinkData: jest.fn() };
let unsubscribe: () => void;

beforeEach(() => {
  jest.clearAllMocks();
  unsubscribe = initAndSubscribeAppsFlyer(callbacks);
});
afterEach(() => unsubscribe());

it('reports the first launch after an install through a campaign', () => {
  const data = { campaign: 'spring', is_first_launch: 'true' };
  deliverInstallConversion({ status: 'failure', data });
  deliverInstallConversion({ status: 'success', data: { ...data, is_first_launch: 'false' } });
  deliverInstallConversion({ status: 'success', data: { is_first_launch: true } });
  expect(callbacks.onInstall).not.toHaveBeenCalled();

  deliverInstallConversion({ status: 'success', data });
  expect(callbacks.onInstall).toHaveBeenCalledWith(data);

  deliverInstallConversion({ status: 'success', data: { is_first_launch: 'perhaps' } });
  expect(getCrashReports().at(-1)?.title).toBe('Error processing AppsFlyer install conversion data:');
});

it('reports the link of a campaign, then opens its target', () => {
  const data = { deep_link_value: 'open-meal/7', campaign: 'spring' };
  deliverAttributedDeepLink({ status: 'success', deepLinkStatus: 'NOT_FOUND', data });
  deliverAttributedDeepLink({ status: 'success', deepLinkStatus: 'FOUND', data: {} });
  expect(callbacks.onLinkData).not.toHaveBeenCalled();

  deliverAttributedDeepLink({ status: 'success', deepLinkStatus: 'FOUND', data });
  expect(callbacks.onLinkData).toHaveBeenCalledWith(data);
  expect(callbacks.openLink).toHaveBeenCalledWith('kiv://open-meal/7', expect.any(Date));

  unsubscribe();
  deliverAttributedDeepLink({ status: 'success', deepLinkStatus: 'FOUND', data });
  expect(callbacks.openLink).toHaveBeenCalledTimes(1);
});

it('resolves the link that opened the app once the service has started', async () => {
  const link = 'http://localhost/mobile-app/x?af_deeplink=true&deep_link_value=kiv-freemium';
  const initialLink = jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  installAttribution.start();
  await initialLink.mock.results[0]?.value;
  expect(callbacks.openLink).toHaveBeenCalledWith('kiv://kiv-freemium', expect.any(Date));
});

it('reports an error if the service doesn’t start', async () => {
  jest.spyOn(installAttribution, 'initialise').mockRejectedValueOnce(new Error('no key'));
  initAndSubscribeAppsFlyer(callbacks)();
  await Promise.resolve();
  await Promise.resolve();
  expect(getCrashReports().at(-1)?.title).toBe('AppsFlyer initialisation error');
});
