import { fireEvent, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { clearVendorCalls, getVendorCalls } from '~/platform/vendor-calls';
import { memberDirectoryEndpoints } from '~/services/member-directory/endpoints';
import * as locale from '~/translations/locale';
import { navigationRef } from '~/utils/navigation';

import { AccountCreatedScreen } from './AccountCreatedScreen';

type Store = Awaited<ReturnType<typeof startBackend>>['store'];

const openGreeting = (store: Store) =>
  openScreen({
    store,
    name: 'AccountCreated',
    screen: AccountCreatedScreen,
    leadsTo: ['FreemiumTabNavigator'],
  });

test.each([
  ['US', true],
  ['GB', false],
])('the greeting opens the home screen, and opts in to emails: %s, %s', async (region, isOptedIn) => {
  jest.spyOn(locale, 'getUserCountryRegion').mockReturnValue(region);
  clearVendorCalls();
  const { store } = await startBackend('fiona');
  await openGreeting(store);
  await screen.findByText('Nice to meet you, Fiona!');
  fireEvent.click(screen.getByText('Let’s go'));
  await screen.findByText('FreemiumTabNavigator');
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
  const operations = getVendorCalls('marketing-messages').map(({ operation }) => operation);
  expect(operations.includes('addToSubscriptionGroup')).toBe(isOptedIn);
});

test('the greeting leaves out the name until it is known', async () => {
  const { store, control } = await startBackend('fiona');
  await control({ fault: '500', path: 'members/me', times: 1 });
  await openGreeting(store);
  screen.getByText('Nice to meet you!');
  const { getMemberByUsername } = memberDirectoryEndpoints.endpoints;
  void store.dispatch(getMemberByUsername.initiate(undefined, { forceRefetch: true }));
  await screen.findByText('Nice to meet you, Fiona!');
});
