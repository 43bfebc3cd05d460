import { configureStore } from '@reduxjs/toolkit';

import * as appInfo from '~/platform/app-info';
import { clearCrashReports, getBreadcrumbs, getCrashReports } from '~/platform/crash-reports/reports';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { settings } from '~/platform/settings';
import { clearVendorCalls, getVendorCalls } from '~/platform/vendor-calls';
import { devSlice } from '~/store/slices/dev';

import { connectEventLog } from './event-log';
import { freemiumAnalyticsService } from './freemium-analytics-service';

const store = configureStore({ reducer: { dev: devSlice.reducer } });
connectEventLog(store);

/** Returns the calls since the last `takeCalls`: vendor, operation, and the name of the event or user. */
function takeCalls() {
  const calls = getVendorCalls().map(({ vendor, operation, details }) =>
    [vendor, operation, details.name ?? details.userId].filter(Boolean).join(' '),
  );
  clearVendorCalls();
  return calls;
}

afterEach(() => jest.restoreAllMocks());

it('can be set up after a first try without a token, and only once', async () => {
  const token = jest.replaceProperty(settings, 'freemiumAnalyticsToken', '');
  await freemiumAnalyticsService.setup();
  expect(getCrashReports()).toMatchObject([{ title: 'FreemiumAnalytics Error', message: 'Setup failed' }]);
  expect(takeCalls()).toEqual([]);

  token.restore();
  clearCrashReports();
  await freemiumAnalyticsService.setup();
  await freemiumAnalyticsService.setup();
  expect(takeCalls()).toEqual([
    'product-analytics-freemium open',
    'product-analytics-freemium registerSuperProperties',
    'marketing-messages setCustomUserAttribute AppName',
  ]);
  expect(sentryService.getScope().tags.app).toBe('KIV Freemium Beta');
});

describe('tracking', () => {
  it('sends an event to the vendors that accept it, and to the developer screens', () => {
    freemiumAnalyticsService.track({ event_name: 'Home_Screen_Viewed', name: 'Home' });
    freemiumAnalyticsService.track({ event_name: 'Tab_Navigation_Tapped', tap_location: 'home' });
    expect(takeCalls()).toEqual([
      'product-analytics-freemium track Home_Screen_Viewed',
      'marketing-messages logCustomEvent Home_Screen_Viewed',
      'product-analytics-freemium track Tab_Navigation_Tapped',
    ]);
    expect(store.getState().dev.analyticsEvents).toMatchObject([
      { name: 'Home_Screen_Viewed', properties: { name: 'Home' } },
      { name: 'Tab_Navigation_Tapped' },
    ]);
    expect(getBreadcrumbs().at(-1)).toMatchObject({ category: 'freemium_analytics' });
  });

  it('sends events to the attribution service only in production builds', () => {
    const event = { event_name: 'First_Meal_Log_Submitted' };
    const logged = store.getState().dev.analyticsEvents.length;
    freemiumAnalyticsService.track(event);
    expect(takeCalls()).not.toContain('install-attribution logEvent af_first_meal_log_submitted');

    jest.replaceProperty(appInfo, 'applicationId', 'com.joinkiv.result');
    freemiumAnalyticsService.track(event);
    expect(takeCalls()).toContain('install-attribution logEvent af_first_meal_log_submitted');
    expect(store.getState().dev.analyticsEvents).toHaveLength(logged + 1);
  });

  it('reports how long an event took', () => {
    const now = jest.spyOn(Date, 'now').mockReturnValue(10_000);
    freemiumAnalyticsService.timeEvent('Confirm_Screen_Meal_Submitted');
    now.mockReturnValue(12_500);
    freemiumAnalyticsService.track({ event_name: 'Confirm_Screen_Meal_Submitted' });
    expect(getVendorCalls('product-analytics-freemium').at(-1)?.details).toMatchObject({
      properties: { duration: 2.5 },
    });
  });
});

it('identifies users by their username, even an empty one, and leaves the others anonymous', async () => {
  takeCalls();
  await freemiumAnalyticsService.setUserProperties({ username: null, source: 'ad' });
  expect(takeCalls()).toEqual(['product-analytics-freemium setPeopleProperties']);

  await freemiumAnalyticsService.setUserProperties({ username: '', source: 'ad' });
  expect(getVendorCalls('marketing-messages')).toMatchObject([{ details: { name: 'source', value: 'ad' } }]);
  takeCalls();

  await freemiumAnalyticsService.setUserProfile({ username: 'ana', created_at: undefined });
  expect(takeCalls()).toEqual([
    'product-analytics-freemium identify ana',
    'product-analytics-freemium setPeopleProperties',
    'product-analytics-freemium alias ana',
    'marketing-messages changeUser ana',
  ]);
  expect(sentryService.getScope().user).toEqual({ username: 'ana' });

  await freemiumAnalyticsService.reset();
  expect(takeCalls()).toEqual([
    'product-analytics-freemium clearSuperProperties',
    'product-analytics-freemium reset',
  ]);
  expect(sentryService.getScope()).toMatchObject({
    user: null,
    tags: expect.not.objectContaining({ app: expect.anything() }),
  });
});
