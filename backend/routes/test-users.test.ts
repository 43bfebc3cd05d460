import { startTestBackend } from '../test-backend.ts';

const TEST_USERS = '/monolith/api/internal/test_users/';
const ME = '/monolith/api/kiv_app/v3/users/me/';

test('only staff can create test users, who can sign in at once and are on the chosen day of the test', async () => {
  const { backend, call } = await startTestBackend();
  const wanted = { country: 'US', is_study: true, study_day: 60, password: 'open sesame' };
  expect((await call('rosa', 'POST', TEST_USERS, wanted)).status).toBe(403);
  const { body: user } = await call('stella', 'POST', TEST_USERS, wanted);
  expect(user.password).toBe(wanted.password);

  const credentials = { email: `${user.username}@staff.kiv.test`, password: user.password };
  const signIn = '/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword';
  const session = await backend.request(signIn, { method: 'POST', body: JSON.stringify(credentials) });
  const headers = { authorization: `Bearer ${(await session.json()).idToken}` };
  const profile = await (await backend.request(ME, { headers })).json();
  expect(profile).toMatchObject({
    username: user.username,
    email: credentials.email,
    studies: [{ study: 'PRODUCT1_P3', country: 'US' }],
    plans: [{ start_date: expect.any(String) }],
  });

  const early = await call('stella', 'POST', TEST_USERS, { country: 'GB', is_study: false, study_day: 39 });
  const path = `${ME}?for_username=${early.body.username}`;
  expect(early.body.password).toMatch(/\w{6}/);
  expect((await call('stella', 'GET', path)).body).toMatchObject({
    studies: [{ study: 'PRODUCT1' }],
    plans: [],
  });
});

test('members who can open the developer menu can move the day of their results', async () => {
  const { backend, call } = await startTestBackend();
  const start = (member: string, date: string) =>
    call(member, 'POST', `${TEST_USERS}start-insights-phase/`, { date });
  const allow = (variation: string) =>
    backend.request('/dev', {
      method: 'POST',
      body: JSON.stringify({ flag: 'enable_dev_menu_access', variation }),
    });
  await allow('on');
  const { studies } = (await call('paula', 'GET', ME)).body;
  const today = new Date().toISOString();
  expect((await start('paula', `${studies[0].start_at}T12:00:00.000Z`)).status).toBe(400);
  expect((await start('paula', today)).status).toBe(200);
  expect((await call('paula', 'GET', ME)).body.plans).toEqual([{ start_date: today.slice(0, 10) }]);

  await allow('off');
  expect((await start('paula', today)).status).toBe(403);
  expect((await start('stella', today)).status).toBe(200);
});
