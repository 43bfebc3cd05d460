import type { MemberProfile } from '~/domain/test-programme/member';
import * as appInfo from '~/platform/app-info';
import { clearCrashReports, getBreadcrumbs, getCrashReports } from '~/platform/crash-reports/reports';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { settings } from '~/platform/settings';
import { supportChat } from '~/platform/support-chat';
import { intercomService } from '~/platform/support-chat/intercom-service';
import { clearVendorCalls, getVendorCalls, type Vendor } from '~/platform/vendor-calls';

import { analyticsService } from './analytics-service';

const member = {
  username: 'rosa',
  first_name: 'Rosa',
  email: 'rosa@example.com',
  user_type: 'product',
  tags: ['a', 'b'],
  studies: [{ study: 'PRODUCT1', cohort: 'LL', country: 'GB' }],
} as unknown as MemberProfile;

const callsTo = (vendor: Vendor, operation: string) =>
  getVendorCalls(vendor)
    .filter((call) => call.operation === operation)
    .map((call) => call.details);

beforeEach(() => {
  clearVendorCalls();
  clearCrashReports();
});
afterEach(() => jest.restoreAllMocks());

it('works without product analytics if their token is missing', async () => {
  jest.replaceProperty(settings, 'classicAnalyticsToken', '');
  await analyticsService.setup();
  analyticsService.track({ type: 'log_in' });

  expect(getCrashReports()).toMatchObject([{ title: 'Analytics Error' }]);
  expect(getVendorCalls('product-analytics-classic')).toEqual([]);
  expect(callsTo('support-chat', 'logEvent')).toHaveLength(1);
});

describe('once set up', () => {
  beforeAll(() => analyticsService.setup());
  beforeEach(async () => {
    await intercomService.setUser({ username: 'rosa', intercom_user_hash_android: 'abcdefgh' });
    clearVendorCalls();
  });

  it.each([
    ['program_task_started', ['marketing-messages', 'product-analytics-classic']],
    ['meal_created', ['support-chat', 'product-analytics-classic']],
    ['view-screen', ['usage-metrics', 'support-chat', 'product-analytics-classic']],
    ['force_update_modal_tapped', ['product-analytics-classic']],
  ])('sends %s to the right vendors', (type, vendors) => {
    analyticsService.track({ type, name: 'JournalScreen', origin: undefined });
    const calls = getVendorCalls();
    expect([...new Set(calls.map((call) => call.vendor))]).toEqual(vendors);
    expect(calls.at(-1)?.details).toMatchObject({ name: type, properties: { name: 'JournalScreen' } });
    expect(calls.at(-1)?.details.properties).not.toHaveProperty('origin');
    expect(getBreadcrumbs().at(-1)).toMatchObject({ category: 'analytics', message: type });
  });

  it('stores what an event says about the member', () => {
    analyticsService.track({ type: 'nps_submitted', nps: 9, satisfaction: 4, timing: 'day_10' });
    const told = { nps: 9, satisfaction: 4, nps_day_10: 9, satisfaction_day_10: 4 };
    expect(callsTo('support-chat', 'updateUser')).toEqual([{ customAttributes: told }]);
    expect(callsTo('product-analytics-classic', 'registerSuperProperties')).toEqual([told]);
  });

  it('doesn’t send flags to the support chat', () => {
    analyticsService.setPersonProperties({ fk_scoring: 'on' });
    expect(getVendorCalls('support-chat')).toEqual([]);
    expect(callsTo('product-analytics-classic', 'registerSuperProperties')).toEqual([{ fk_scoring: 'on' }]);
    expect(sentryService.getScope().tags).toMatchObject({ fk_scoring: 'on' });
  });

  it('identifies the member to every vendor, and reports the one that failed', async () => {
    jest.spyOn(supportChat, 'updateUser').mockRejectedValue(new Error('offline'));
    await analyticsService.setUserProfile(member);

    expect(callsTo('marketing-messages', 'changeUser')).toEqual([{ userId: 'rosa' }]);
    expect(callsTo('marketing-messages', 'setCustomUserAttribute')).toContainEqual({
      name: 'app_variant',
      value: 'beta',
    });
    expect(callsTo('product-analytics-classic', 'identify')).toEqual([{ userId: 'rosa' }]);
    expect(sentryService.getScope()).toMatchObject({
      user: { username: 'rosa' },
      tags: { tags: 'a,b', country: 'GB' },
    });
    expect(getCrashReports()).toMatchObject([
      { title: 'Analytics Error', message: 'Service Intercom failed with Error: offline' },
    ]);
  });

  it('adds the member to traces until they log out', async () => {
    await analyticsService.setUserProfile(member);
    analyticsService.trace({ name: 'search', status: 'start' });
    analyticsService.trace({ name: 'search', status: 'stop', attributes: { results: '3' } });
    analyticsService.resetUserProfile();
    analyticsService.trace({ name: 'scan', status: 'start' });
    analyticsService.trace({ name: 'scan', status: 'stop' });
    analyticsService.trace({ name: 'never started', status: 'stop' });

    const manifestVersion = appInfo.appVersion;
    expect(callsTo('usage-metrics', 'performanceTrace')).toMatchObject([
      { name: 'search', attributes: { manifestVersion, user: 'rosa', results: '3' } },
      { name: 'scan', attributes: { manifestVersion } },
    ]);
    expect(callsTo('usage-metrics', 'performanceTrace')[1]?.attributes).not.toHaveProperty('user');
    expect(sentryService.getScope()).toMatchObject({
      user: null,
      tags: expect.not.objectContaining({ name: expect.anything() }),
    });
  });
});
