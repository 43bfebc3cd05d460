import { startTestBackend } from '../test-backend.ts';

test('a member’s name can’t be too long or contain invisible characters that garble other texts', async () => {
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
