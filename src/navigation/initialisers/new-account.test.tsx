import { act, render, waitFor } from '@testing-library/react';
import { Suspense } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { identityKit } from '~/platform/identity/kit';
import { refreshIdToken } from '~/platform/identity';
import { identityBackendEndpoints } from '~/services/identity-backend/endpoints';
import { memberDirectoryEndpoints } from '~/services/member-directory/endpoints';
import { FirebaseAuthProvider } from '~/shared/identity/FirebaseAuthProvider';
import { createStore } from '~/store/store';

import { FreemiumAsyncInitialiser } from './FreemiumAsyncInitialiser';

test('a member record from before the sign-up gets the new email address', async () => {
  await startBackend('fiona');
  await identityKit.signOut();
  await identityKit.signInAnonymously();
  const store = createStore();
  const { createOrCompleteAnonymousMember } = identityBackendEndpoints.endpoints;
  await store.dispatch(createOrCompleteAnonymousMember.initiate()).unwrap();
  await refreshIdToken();
  const { getMemberByUsername } = memberDirectoryEndpoints.endpoints;
  await store.dispatch(getMemberByUsername.initiate()).unwrap();
  const readAddress = () => getMemberByUsername.select()(store.getState()).data?.details.email_address;
  expect(readAddress()).toBeUndefined();

  await act(async () => {
    render(
      <Provider store={store}>
        <Suspense>
          <FirebaseAuthProvider>
            <FreemiumAsyncInitialiser isAnalyticsReady={false} />
          </FirebaseAuthProvider>
        </Suspense>
      </Provider>,
    );
  });
  await act(() => identityKit.linkEmail('nora@kiv.test', 'long enough'));
  await waitFor(() => expect(readAddress()).toBe('nora@kiv.test'));
});
