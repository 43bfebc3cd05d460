import { startTestBackend } from '../test-backend.ts';

const PROGRESS = '/monolith/api/kiv_app/v3/user-progress';

test('sending a day again without its weight keeps the weight, and `null` deletes it', async () => {
  const { call } = await startTestBackend();
  const answers = { energy: '1', hunger: '1', adherence: '1', poop_number: '1', poop_types: [] };
  const weightAfter = async (measured: object) => {
    const path = `${PROGRESS}/biology_reflections?date=2026-03-04`;
    expect((await call('rosa', 'POST', path, { ...answers, ...measured })).status).toBe(201);
    const { body } = await call('rosa', 'GET', `${PROGRESS}/body_measurements/latest`);
    return body.last_body_measurements?.weight;
  };
  expect(await weightAfter({ weight: 62 })).toBe(62);
  expect(await weightAfter({})).toBe(62);
  expect(await weightAfter({ weight: null })).toBeUndefined();
});
