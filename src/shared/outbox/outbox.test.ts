import { waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';

import { memberDirectoryEndpoints } from '~/services/member-directory/endpoints';
import type { LegalConsent } from '~/services/user-preferences/endpoints';

import { deliverOutbox, sendSurely } from './outbox';

const { getMemberByUsername, updateMemberFirstName } = memberDirectoryEndpoints.endpoints;
const nameOf = (first_name: string) => ({ first_name, updated_by: 'test' });

async function start() {
  const { store, control } = await startBackend('fiona');
  const call = (username: string, first_name: string) =>
    store.dispatch(sendSurely('firstName', username, nameOf(first_name)));
  return {
    ...store,
    call,
    breakConnection: () => control({ fault: 'offline', path: 'first_name' }),
    mendConnection: () => control({ fault: 'none' }),
    waiting: () => Object.keys(store.getState().outbox),
    async readName() {
      const again = { forceRefetch: true, subscribe: false };
      const { data } = await store.dispatch(getMemberByUsername.initiate(undefined, again));
      return data?.details.name?.first_name;
    },
  };
}

test('the newest answer is sent again until the backend accepts it', async () => {
  const { dispatch, call, breakConnection, mendConnection, waiting, readName } = await start();
  await breakConnection();
  await call('fiona', 'Fi');
  await call('fiona', 'Fee');
  expect(waiting()).toEqual(['firstName']);

  await mendConnection();
  dispatch(deliverOutbox('fiona'));
  await waitFor(() => expect(waiting()).toEqual([]));
  expect(await readName()).toBe('Fee');
});

test('after one failed attempt, the answer is sent again within seconds', async () => {
  const { call, breakConnection, mendConnection, waiting, readName } = await start();
  await breakConnection();
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'setImmediate', 'nextTick'] });
  const sending = call('fiona', 'Fee');
  await jest.advanceTimersByTimeAsync(1000);
  await sending;
  const mending = mendConnection();
  await jest.advanceTimersByTimeAsync(1000);
  await mending;
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  await waitFor(() => expect(waiting()).toEqual([]));
  expect(await readName()).toBe('Fee');
});

test('a newer answer from elsewhere replaces the waiting one, but only if it is accepted', async () => {
  const { dispatch, call, breakConnection, mendConnection, waiting } = await start();
  await breakConnection();
  await call('fiona', 'Fee');
  const change = () => dispatch(updateMemberFirstName.initiate({ firstNameUpdate: nameOf('Fiona') }));
  await change();
  expect(waiting()).toEqual(['firstName']);
  await mendConnection();
  await change();
  expect(waiting()).toEqual([]);
});

test('an answer that the backend refuses as invalid isn’t sent again', async () => {
  const { dispatch, waiting } = await start();
  await dispatch(sendSurely('legalConsents', 'fiona', ['EVERYTHING' as LegalConsent]));
  expect(waiting()).toEqual([]);
});

test('an answer of another member isn’t sent', async () => {
  const { dispatch, call, breakConnection, mendConnection, readName } = await start();
  await breakConnection();
  await call('frank', 'Frank');
  await mendConnection();
  dispatch(deliverOutbox('fiona'));
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(await readName()).toBe('Fiona');
});
