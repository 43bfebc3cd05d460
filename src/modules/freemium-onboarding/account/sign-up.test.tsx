import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import * as google from '~/platform/google-sign-in';
import { identityKit } from '~/platform/identity/kit';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { selectNotifications } from '~/store/slices/notifications';
import { navigationRef } from '~/utils/navigation';

import { CreateAccountScreen } from './CreateAccountScreen';

const ScreenWithDialogs = () => (
  <>
    <CreateAccountScreen />
    <DialogHost />
  </>
);

test('a failed Google sign-up shows no error once the member has signed up by email', async () => {
  const { store } = await startBackend('fiona');
  await identityKit.signOut();
  await identityKit.signInAnonymously();
  const choice = Promise.withResolvers<never>();
  jest.spyOn(google, 'signInToGoogle').mockReturnValue(choice.promise);
  await openScreen({ store, name: 'CreateAccount', screen: ScreenWithDialogs, leadsTo: ['YourName'] });
  await userEvent.click(screen.getByText('Continue with Google'));
  await act(() => identityKit.linkEmail('nora@kiv.test', 'long enough'));
  act(() => navigationRef.navigate('YourName'));

  await act(async () => choice.reject(new Error('The Google window didn’t open')));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(selectNotifications(store.getState())).toBeNull();
  expect(screen.queryByText('OK')).toBeNull();
});
