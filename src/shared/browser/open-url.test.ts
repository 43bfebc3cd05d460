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

it('help-centre articles open in the support chat by their number', async () => {
  await openUrlInAppBrowser(ExternalUrls.PrepareDay2Test);
  await openUrlInDefaultBrowser(ExternalUrls.PrepareDay3Test);
  const articles = `${settings.helpCentreHost}/en/articles`;
  expect(opened()).toEqual([`${articles}/1000006`, `${articles}/1000007`]);
});

it('links that aren’t web pages open outside the app', async () => {
  await openUrlInAppBrowser('mailto:help@kiv.test');
  expect(reported()).toEqual([['openUrlInAppBrowser Error', 'Invalid URL: mailto:help@kiv.test']]);
  expect(opened()).toEqual(['mailto:help@kiv.test']);
});

it.each(['javascript:alert(1)', 'intent://pay#Intent;end', 'file:///data/secrets', ' javascript:alert(1)'])(
  'doesn’t open %s',
  async (address) => {
    await openUrlInAppBrowser(address);
    await expect(openUrlInDefaultBrowser(address)).rejects.toThrow('Cannot open URL');
    expect(opened()).toEqual([]);
  },
);

it('links that can’t be opened are reported, and only `openUrlInDefaultBrowser` rejects', async () => {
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
