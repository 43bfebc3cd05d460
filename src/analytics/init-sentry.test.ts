import * as appInfo from '~/platform/app-info';
import { getCrashReports } from '~/platform/crash-reports/reports';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { getVendorCalls } from '~/platform/vendor-calls';

import { initSentry } from './init-sentry';

afterEach(() => jest.restoreAllMocks());

it.each([
  ['com.joinkiv.result.alpha', { environment: 'alpha', sampleRate: 1, replaysSessionSampleRate: 1 }],
  ['com.joinkiv.result.qa', { environment: 'stage', sampleRate: 1, replaysSessionSampleRate: 1 }],
  ['com.joinkiv.result', { environment: 'production', sampleRate: 0.01, replaysSessionSampleRate: 0.1 }],
])('starts crash reports for %s', (applicationId, options) => {
  jest.replaceProperty(appInfo, 'applicationId', applicationId);
  initSentry();
  expect(getVendorCalls('crash-reports').at(-1)?.details).toMatchObject({
    ...options,
    replaysOnErrorSampleRate: 1,
  });
});

it('sends 1% of the errors in production builds', () => {
  jest.replaceProperty(appInfo, 'applicationId', 'com.joinkiv.result');
  initSentry();
  const chance = jest.spyOn(Math, 'random').mockReturnValue(0.5);
  sentryService.captureException({ title: 'Kept back' });
  chance.mockReturnValue(0.005);
  sentryService.captureException({ title: 'Sent' });
  expect(getCrashReports().map(({ title }) => title)).toEqual(['Sent']);
});
