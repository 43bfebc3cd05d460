import { waitFor } from '@testing-library/react';
import { leaveUnanswered, startBackend } from 'test/backend';

import { communityChatEndpoints } from './endpoints';

const { findProfile, getNotificationStatus, getToken, setNotificationStatus } =
  communityChatEndpoints.endpoints;

test('notifications of a channel change immediately, and change back if the server refuses', async () => {
  const { store, control, log } = await startBackend('rosa');
  const channel = { systemChannelId: 'kitchen/table' };
  const isEnabled = () => getNotificationStatus.select(channel)(store.getState()).data?.enabled;
  const turn = (enabled: boolean) =>
    store.dispatch(setNotificationStatus.initiate({ ...channel, setNotifications: { enabled } }));
  await store.dispatch(getNotificationStatus.initiate(channel));
  expect(isEnabled()).toBe(true);

  const turnedOff = turn(false);
  expect(isEnabled()).toBe(false);
  await turnedOff;
  await store.dispatch(getNotificationStatus.initiate(channel, { forceRefetch: true }));
  expect(isEnabled()).toBe(false);

  await control({ fault: '500', path: 'notifications', times: 1 });
  await turn(true);
  await Promise.all(store.dispatch(communityChatEndpoints.util.getRunningQueriesThunk()));
  expect(isEnabled()).toBe(false);
  expect(log).toEqual([]);
});

test('notifications stay off if they were turned off while their status was loading', async () => {
  const { store } = await startBackend('rosa');
  const channel = { systemChannelId: 'kitchen' };
  const { fetch } = globalThis;
  const { promise: isRead, resolve: send } = Promise.withResolvers<void>();
  globalThis.fetch = (input) => {
    globalThis.fetch = fetch;
    return isRead.then(() => fetch(input));
  };
  const turnedOff = store.dispatch(
    setNotificationStatus.initiate({ ...channel, setNotifications: { enabled: false } }),
  );
  await waitFor(() => expect(globalThis.fetch).toBe(fetch));
  await store.dispatch(getNotificationStatus.initiate(channel));
  send();
  await turnedOff;
  await waitFor(() =>
    expect(getNotificationStatus.select(channel)(store.getState()).data?.enabled).toBe(false),
  );
});

test('only paying members may chat, and every connection gets a new token', async () => {
  const { store } = await startBackend('rosa');
  expect(await store.dispatch(findProfile.initiate()).unwrap()).toMatchObject({ status: 'ALLOCATED' });
  const askForToken = async () => (await store.dispatch(getToken.initiate()).unwrap()).auth_token;
  expect(await askForToken()).not.toBe(await askForToken());

  const { store: ofFreeMember } = await startBackend('fiona');
  const profile = await ofFreeMember.dispatch(findProfile.initiate()).unwrap();
  expect(profile.status).not.toBe('ALLOCATED');
});

test('a token request without a response times out, and the next one works', async () => {
  const { store } = await startBackend('rosa');
  const ask = () => store.dispatch(getToken.initiate(undefined, { subscribe: false, forceRefetch: true }));
  const hearAgain = leaveUnanswered();
  jest.useFakeTimers();
  const asking = ask();
  await jest.advanceTimersByTimeAsync(30_000);
  expect((await asking).isError).toBe(true);
  jest.useRealTimers();
  hearAgain();
  expect((await ask()).isSuccess).toBe(true);
});
