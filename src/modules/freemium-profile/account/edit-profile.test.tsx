import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { memberDirectoryEndpoints } from '~/services/member-directory/endpoints';
import { navigationRef } from '~/utils/navigation';

import { EditFreemiumProfileScreen } from './EditFreemiumProfileScreen';

test('saving a name late doesn’t close the screen that the member has opened since', async () => {
  const { store } = await startBackend('frank');
  await openScreen({
    store,
    name: 'EditFreemiumProfile',
    screen: EditFreemiumProfileScreen,
    leadsTo: ['Legals'],
  });
  const { fetch } = globalThis;
  const { promise: mayArrive, resolve: letArrive } = Promise.withResolvers<void>();
  globalThis.fetch = async (input) => {
    if ((input as Request).method === 'POST') await mayArrive;
    return fetch(input);
  };
  await userEvent.type(await screen.findByDisplayValue('Frank'), 'ie');
  await userEvent.click(screen.getByText('Save'));
  act(() => navigationRef.navigate('Legals'));
  letArrive();

  const { getMemberByUsername } = memberDirectoryEndpoints.endpoints;
  const readName = () => getMemberByUsername.select()(store.getState()).data?.details.name?.first_name;
  await waitFor(() => expect(readName()).toBe('Frankie'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('Legals');
});

test('a name can be saved again if the first request gets no response', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { store } = await startBackend('frank');
  await openScreen({ store, name: 'EditFreemiumProfile', screen: EditFreemiumProfileScreen });
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.type(await screen.findByDisplayValue('Frank'), 'ie');
  leaveUnanswered(({ method }) => method === 'POST');
  await user.click(screen.getByRole('button', { name: 'Save' }));
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  await waitFor(() =>
    expect(screen.getByRole('button', { name: 'Save' }).getAttribute('aria-busy')).not.toBe('true'),
  );
  jest.useRealTimers();
});
