import { act, render, screen, waitFor } from '@testing-library/react';
import { addHours } from 'date-fns';
import { Suspense } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { rescheduleReminders } from '~/notifications/reschedule-reminders';
import { getBugReportSetUp } from '~/platform/bug-reports';
import { kameleeonClient } from '~/platform/feature-flags';
import { getScheduledNotifications } from '~/platform/notifications';
import { intercomService } from '~/platform/support-chat/intercom-service';
import { getVendorCalls } from '~/platform/vendor-calls';
import { KameleoonProvider } from '~/shared/feature-flags/KameleoonProvider';
import { useFirebaseAuthContext, FirebaseAuthProvider } from '~/shared/identity/FirebaseAuthProvider';
import { useLogout } from '~/shared/identity/use-logout';
import { setAnalyticsReady, setKameleoonInitialised } from '~/store/slices/app';
import { store } from '~/store/store';

import { FreemiumAsyncInitialiser } from './FreemiumAsyncInitialiser';

function App() {
  const { isFreemiumMember } = useFirebaseAuthContext();
  const { onLogout } = useLogout();
  return (
    <>
      <KameleoonProvider />
      {isFreemiumMember ? <FreemiumAsyncInitialiser isAnalyticsReady /> : 'Nobody'}
      <button onClick={onLogout}>Log out</button>
    </>
  );
}

/** Leaves a reminder and a signed-in support chat, as an earlier start of the app would. */
async function leaveReminderAndChat() {
  const content = { title: 'Scan your sensor', data: { link: 'kiv://scan' } };
  await rescheduleReminders('scan-reminder', [{ content, trigger: { date: addHours(new Date(), 1) } }]);
  await intercomService.setUser({ username: 'fiona', intercom_user_hash_android: 'abcd' });
  expect(intercomService.userId).toBe('fiona');
}

test("after a log-out, external services hear nothing more about the member and can't contact them", async () => {
  await startBackend('fiona');
  await leaveReminderAndChat();
  await Promise.all([
    analyticsService.setup(),
    freemiumAnalyticsService.setup(),
    kameleeonClient.initialize(),
  ]);
  store.dispatch(setAnalyticsReady(true));
  store.dispatch(setKameleoonInitialised(true));
  const app = (
    <Provider store={store.present}>
      <Suspense>
        <FirebaseAuthProvider>
          <App />
        </FirebaseAuthProvider>
      </Suspense>
    </Provider>
  );
  await act(async () => void render(app));
  const told = () =>
    getVendorCalls().map(({ vendor, operation, details }) => JSON.stringify([vendor, operation, details]));
  await waitFor(() =>
    expect(getBugReportSetUp()).toMatchObject({ userId: 'fiona', metadata: { name: 'Fiona' } }),
  );

  act(() => screen.getByText('Log out').click());
  await screen.findByText('Nobody');
  await waitFor(() => expect(told()).toContainEqual(expect.stringMatching(/"track".*log_out/)));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));

  expect(await getScheduledNotifications()).toEqual([]);
  expect(intercomService.userId).toBeUndefined();
  const calls = told();
  const reset = calls.findIndex((call) => call.includes('["product-analytics-freemium","reset"'));
  expect(reset).toBeGreaterThan(0);
  expect(calls.slice(reset).filter((call) => /fiona/i.test(call))).toEqual([]);
  expect(getBugReportSetUp().userId).toBeUndefined();
  expect(getBugReportSetUp().metadata).toMatchObject({ name: '', email: '', username: '', isFreemium: '' });
});
