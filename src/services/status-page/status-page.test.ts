import { startBackend } from 'test/backend';

import { statusPageEndpoints } from './endpoints';

test('returns an ongoing incident, without sending the member’s token', async () => {
  const { store, control } = await startBackend('frank');
  await control({ incident: 'Meals are slow', message: 'We are on it' });
  const ask = jest.spyOn(globalThis, 'fetch');
  const summary = store.dispatch(statusPageEndpoints.endpoints.getOngoingIncidents.initiate());
  expect((await summary.unwrap()).ongoing_incidents).toMatchObject([
    { name: 'Meals are slow', last_update_message: 'We are on it' },
  ]);
  const request = new Request(...ask.mock.lastCall!);
  expect(request.headers.has('authorization')).toBe(false);
  expect(request.url).toMatch(/\/kiv-beta\/api\/v1\/summary$/);
});
