import { startTestBackend } from '../test-backend.ts';

test('nobody’s name fills the screens of others, or changes what stands beside it', async () => {
  const { call } = await startTestBackend();
  const rename = (first_name: string) =>
    call('frank', 'POST', '/gateway/member-directory/public/members/me/first_name', {
      first_name,
      updated_by: 'test',
    });
  expect((await rename('M'.repeat(51))).status).toBe(400);
  const { body } = await rename('Zoë\n\u202Eمریم 👩‍🍳');
  expect(body.details.name.first_name).toBe('Zoëمریم 👩‍🍳');
});
