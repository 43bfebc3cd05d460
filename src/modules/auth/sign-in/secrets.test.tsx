import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getBreadcrumbs, getCrashReports } from '~/platform/crash-reports/reports';
import { getFinishedSpans } from '~/platform/crash-reports/spans';
import { getIdToken } from '~/platform/identity';
import { identityKit } from '~/platform/identity/kit';
import { getVendorCalls } from '~/platform/vendor-calls';
import { rewardsEndpoints } from '~/services/rewards/endpoints';
import { navigationRef } from '~/utils/navigation';

import { EmailLoginScreen } from './EmailLoginScreen';

const PASSWORD = 'kiv-sample';

const withErrors = (_name: string, value: unknown) =>
  value instanceof Error
    ? { ...value, message: value.message, stack: value.stack, cause: value.cause }
    : value;

test('after a login, no stored, logged or reported data contains the password or a token', async () => {
  const { store, control } = await startBackend('frank');
  await identityKit.signOut();
  await openScreen({ store, name: 'EmailLogin', screen: EmailLoginScreen });
  await userEvent.type(await screen.findByTestId('email-id-input'), 'frank@kiv.test');
  await userEvent.type(screen.getByTestId('password-input'), PASSWORD);
  await userEvent.click(screen.getByTestId('email-login-button'));
  await waitFor(async () => expect(await getIdToken()).toBeDefined());

  await control({ fault: '500', path: 'rewards', times: 1 });
  await store.dispatch(rewardsEndpoints.endpoints.getRewardsSummary.initiate({ timeZone: 'UTC' }));
  expect(store.getState().dev.logs).not.toEqual([]);
  expect(getCrashReports()).not.toEqual([]);

  const places = {
    state: store.getState(),
    reports: getCrashReports(),
    breadcrumbs: getBreadcrumbs(),
    spans: getFinishedSpans(),
    vendors: getVendorCalls(),
    routes: navigationRef.getRootState(),
    // Leaves out the session of the identity service, which is stored here in tests.
    storage: Object.entries(localStorage).filter(([key]) => !key.startsWith('firebase:authUser:')),
  };
  const withSecrets = Object.entries(places)
    .filter(([, place]) => new RegExp(`${PASSWORD}|eyJ`).test(JSON.stringify(place, withErrors)))
    .map(([name]) => name);
  expect(withSecrets).toEqual([]);
});
