import { clearCrashReports, getCrashReports } from '~/platform/crash-reports/reports';
import { settings } from '~/platform/settings';
import { ExternalUrls } from '~/utils/external-urls';

import { openUrlInAppBrowser, openUrlInDefaultBrowser } from './open-url';

const open = jest.spyOn(window, 'open');
const reported = () => getCrashReports().map(({ title, cause }) => [title, (cause as Error).message]);
const opened = () => open.mock.calls.map(([address]) => address);

beforeEach(() => {
  open.mockReset();
  clearCrashReports();
});

it('asks the support chat for help-centre articles by their number', async () => {
  await openUrlInAppBrowser(ExternalUrls.PrepareDay2Test);
  await openUrlInDefaultBrowser(ExternalUrls.PrepareDay3Test);
  const articles = `${settings.helpCentreHost}/en/articles`;
  expect(opened()).toEqual([`${articles}/1000006`, `${articles}/1000007`]);
});

it('hands what is no web page to the phone', async () => {
  await openUrlInAppBrowser('mailto:help@kiv.test');
  expect(reported()).toEqual([['openUrlInAppBrowser Error', 'Invalid URL: mailto:help@kiv.test']]);
  expect(opened()).toEqual(['mailto:help@kiv.test']);
});

it.each(['javascript:alert(1)', 'intent://pay#Intent;end', 'file:///data/secrets', ' javascript:alert(1)'])(
  'opens nothing for %s',
  async (address) => {
    await openUrlInAppBrowser(address);
    await expect(openUrlInDefaultBrowser(address)).rejects.toThrow('Cannot open URL');
    expect(opened()).toEqual([]);
  },
);

it('reports what no one can open, and tells the caller only when the phone was asked for', async () => {
  open.mockImplementation(() => {
    throw new Error('Blocked');
  });
  await openUrlInAppBrowser(ExternalUrls.Plenta);
  await expect(openUrlInDefaultBrowser(ExternalUrls.Plenta)).rejects.toThrow('Cannot open URL');
  expect(reported().map(([title]) => title)).toEqual([
    'openUrlInAppBrowser Error',
    'openUrlInDefaultBrowser Error',
    'openUrlInDefaultBrowser Error',
  ]);
});
