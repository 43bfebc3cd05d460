import { startTestBackend } from './test-backend.ts';

const ME = '/gateway/member-directory/public/members/me';
const SUMMARY = '/gateway/rewards-service/public/v1/rewards';

test('members can only reach their own data, but staff can act for others', async () => {
  const { call } = await startTestBackend();
  expect((await call(null, 'GET', ME)).status).toBe(401);
  expect((await call('frank', 'GET', ME)).body.details.username).toBe('frank');
  expect((await call('frank', 'GET', `${ME}?for_username=frank`)).status).toBe(200);
  expect((await call('frank', 'GET', `${ME}?for_username=rosa`)).status).toBe(403);
  expect((await call('stella', 'GET', `${ME}?for_username=rosa`)).body.details.username).toBe('rosa');
  expect((await call('stella', 'GET', `${ME}?for_username=nobody`)).status).toBe(404);
});

test('all three origins lead to the same services, even with extra slashes in the path', async () => {
  const { call } = await startTestBackend();
  const profile = await call('paula', 'GET', '/monolith/api/kiv_app/v3/users/me/');
  expect(profile.body).toMatchObject({ username: 'paula', studies: [{ study: 'PRODUCT1_P3' }] });
  expect(await call('paula', 'GET', '/unified/nutrition-monolith-service/api//kiv_app/v3/users/me')).toEqual(
    profile,
  );
  expect(await call('paula', 'GET', ME.replace('gateway', 'unified'))).toEqual(
    await call('paula', 'GET', ME),
  );
});

test('no route crashes on an invalid request', async () => {
  const { backend, call, log } = await startTestBackend();
  const routes = backend.routes.filter(({ method, path }) => method !== 'ALL' && !path.includes('*'));
  expect(routes.length).toBeGreaterThan(20);
  for (const { method, path } of routes) {
    const address = `${path.replace(/:\w+(\{[^}]*\})?\??/g, '%00nonsense')}?time_zone=Moon&from_date=x&id[]=1`;
    const bodies =
      method === 'GET' ? [undefined] : ['{"half', 'null', '[{}]', '{"email":{},"id":"\\u0000"}', '7'];
    for (const body of bodies) {
      for (const username of [null, 'rosa']) await call(username, method, address, body);
    }
    // Every object has a `constructor`, so a careless lookup would find it.
    if (method === 'GET') await call('rosa', method, path.replace(/:\w+(\{[^}]*\})?\??/g, 'constructor'));
  }
  expect(log).toEqual([]); // the backend logs every error 500
  const huge = await call(null, 'POST', '/gateway/any', 'x'.repeat(11 * 1024 * 1024));
  expect(huge.status).toBe(413);
});

test.each([
  ['/gateway/recipe-service/public/recipes/search', { diet_category: '__proto__' }, 200],
  [
    '/gateway/search-service/public/search/edibles',
    { page: 0, size: 1, food_filters: { food_tags: ['__proto__'] } },
    200,
  ],
  ['/monolith/api/kiv_app/v3/users/test_start_date', { start_date: '9999-12-31' }, 400],
  [
    '/monolith/api/kiv_app/v3/custom-recipes',
    `{"id":"deep","number_of_servings":1,"servings":[],"more":${'['.repeat(5000)}${']'.repeat(5000)}}`,
    400,
  ],
  [
    '/monolith/api/kiv_app/v3/custom-recipes',
    { id: 'linked', number_of_servings: 1, servings: [], instruction_url: 'javascript:alert(1)' },
    400,
  ],
])('%s doesn’t crash on data that is well-formed but makes no sense', async (path, body, status) => {
  const { call, log } = await startTestBackend();
  expect((await call('rosa', 'POST', path, body)).status).toBe(status);
  expect(log).toEqual([]);
});

test('a fault affects only matching paths, and only as many requests as set', async () => {
  const { call } = await startTestBackend();
  await call(null, 'POST', '/dev', { fault: '500', path: 'rewards*public', times: 1 });
  expect((await call('frank', 'GET', ME)).status).toBe(200);
  expect((await call('frank', 'GET', SUMMARY)).status).toBe(500);
  expect((await call('frank', 'GET', SUMMARY)).status).toBe(200);

  await call(null, 'GET', '/dev?fault=offline&path=/gateway');
  await expect(call('frank', 'GET', SUMMARY)).rejects.toThrow(TypeError);
  await expect(call('frank', 'GET', SUMMARY)).rejects.toThrow(TypeError);
  await call(null, 'GET', '/dev?fault=none');
  expect((await call('frank', 'GET', SUMMARY)).status).toBe(200);
});

test('other websites can’t read responses, receive sign-ins or use /dev', async () => {
  process.env.APP_ORIGIN = 'http://localhost:8081';
  const { backend } = await startTestBackend();
  const allowed = async (origin: string) =>
    (await backend.request('http://localhost:4000/flags', { headers: { origin } })).headers.get(
      'access-control-allow-origin',
    );
  expect(await allowed('http://localhost:8081')).toBe('http://localhost:8081');
  for (const elsewhere of ['https://elsewhere.test', 'http://localhost:9000']) {
    expect(await allowed(elsewhere)).toBe('http://localhost:4000');
    const chosen = `http://localhost:4000/google-accounts/chosen?name=A&email=a@kiv.test&origin=${elsewhere}`;
    expect(await (await backend.request(chosen)).text()).toContain(', "http://localhost:4000");');
  }
  const follow = async (site: string) =>
    (await backend.request('/dev?time=true', { headers: { 'sec-fetch-site': site } })).status;
  expect([await follow('none'), await follow('cross-site')]).toEqual([200, 403]);
  // Anybody can point a domain of their own at this computer.
  expect((await backend.request('http://elsewhere.test:4000/dev?time=true')).status).toBe(403);
});

test('behind a web server with a certificate, links use HTTPS', async () => {
  const { backend, log } = await startTestBackend();
  const body = JSON.stringify({ requestType: 'PASSWORD_RESET', email: 'rosa@kiv.test' });
  const headers = { 'x-forwarded-proto': 'https' };
  await backend.request('/identitytoolkit.googleapis.com/v1/accounts:sendOobCode', {
    method: 'POST',
    headers,
    body,
  });
  expect(log.join()).toContain('https://localhost');
});

test('/dev can change the time and a member’s study day', async () => {
  const { call } = await startTestBackend();
  const profile = async () => (await call('rosa', 'GET', '/monolith/api/kiv_app/v3/users/me')).body;
  const before = await profile();
  expect(before.plans).toHaveLength(1);

  await call(null, 'GET', '/dev?member=rosa&study_day=15');
  expect((await profile()).plans).toEqual([]);
  const tomorrow = new Date(Date.now() + 24 * 3600 * 1000).toISOString();
  await call(null, 'GET', `/dev?time=${tomorrow}`);
  expect((await profile()).plans).toEqual([{ start_date: tomorrow.slice(0, 10) }]);
  await call(null, 'GET', '/dev?member=rosa&study_day=0');
  expect((await profile()).studies[0].start_at).toBe('9999-01-01');
  expect((await call(null, 'GET', '/dev?study_day=2')).status).toBe(400);
});

test('a sample member is on the right study day, and has logged what was due before it', async () => {
  const common = {
    about: '',
    role: 'PREMIUM',
    study: { setMealType: 'TWO_DAY_MUFFINS', resultsOnDay: 5 },
  } as const;
  const { call } = await startTestBackend({
    trueTime: () => Date.parse('2026-03-10T12:00:00Z'),
    samples: [
      { ...common, username: 'waiting', firstName: 'W', studyDay: 0, events: [] },
      { ...common, username: 'scanned', firstName: 'S', studyDay: 0 },
      { ...common, username: 'soon', firstName: 'S', studyDay: -1 },
      { ...common, username: 'early', firstName: 'E', studyDay: 5 },
    ],
  });
  const standing = async (username: string) => {
    const { body: events } = await call(username, 'GET', '/monolith/api/kiv_app/v3/participant-events');
    const { body: profile } = await call(username, 'GET', '/monolith/api/kiv_app/v3/users/me');
    const [{ set_meals }] = profile.studies;
    const names = events.results.map(({ event_type }: { event_type: string }) => event_type);
    return { testDay: set_meals[0].date, results: profile.results_shipped_at, names };
  };
  expect((await standing('waiting')).names).toEqual([]);
  expect((await standing('scanned')).names).toEqual(['ONBOARDING_VIDEO', 'BOX_SCANNED']);
  const soon = await standing('soon');
  expect(soon).toMatchObject({ testDay: '2026-03-11', results: undefined });
  expect(soon.names).toContain('SELECT_START_DATE');
  expect(soon.names).not.toContain('DEFROST_MEAL'); // due today, so it isn't done yet
  const early = await standing('early');
  expect(early).toMatchObject({ testDay: '2026-03-06', results: '2026-03-10' });
  expect(early.names).toContain('DEFROST_MEAL');
});
