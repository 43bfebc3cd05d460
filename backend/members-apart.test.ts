import { randomUUID } from 'node:crypto';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { signToken } from './identity/tokens.ts';
import { chatMessages } from './kept/chat.ts';
import { openDatabase, type Database } from './kept/database.ts';
import { photos } from './kept/photos.ts';
import { suggestions } from './kept/suggestions.ts';
import { SAMPLE_PASSWORD, sampleEmail } from './samples/sample-members.ts';
import { openServices, separateServices } from './services.ts';
import { startTestBackend } from './test-backend.ts';

let folder = '';
beforeEach(() => (folder = mkdtempSync(join(tmpdir(), 'members-apart-'))));
afterEach(() => rmSync(folder, { recursive: true }));

const NOW = '2026-03-04T12:00:00Z';
const HOUR_S = 3600;

interface Route {
  method: string;
  path: string;
}

/**
 * Returns all routes that only members can use. New services are included automatically, unless they are
 * listed in `openServices`.
 */
function routesForMembers(backend: { routes: Route[] }): Route[] {
  const places = ['/gateway', '/monolith', '/unified', ...Object.keys(separateServices)];
  const isIn = (path: string) => (place: string) => path.startsWith(`${place}/`);
  const all = backend.routes.filter(
    ({ method, path }) =>
      method !== 'ALL' && places.some(isIn(path)) && !Object.keys(openServices).some(isIn(path)),
  );
  // Tries the reading routes first. The others may copy one of Rosa's recipes, whose id would then appear in
  // Frank's lists.
  const isWrite = ({ method }: Route) => Number(method !== 'GET');
  return all.sort((one, other) => isWrite(one) - isWrite(other));
}

/** Returns a request body that has this id in many fields, so that it suits most routes. */
const bodyAbout = (id: string) => ({
  id,
  start_at: NOW,
  start_at_tz: 'UTC',
  measured_at: NOW,
  measured_at_tz: 'UTC',
  test_start_date: NOW,
  event_type: 'SeenResults',
  meal_type: 'Lunch',
  name: 'Changed',
  number_of_servings: 1,
  servings: [],
  dishes: [{ id, servings: [] }],
  photo: { id },
  meal: { id },
  recipe_ids: [id],
  lunch_recipe_orders: [id],
  user_task: { user_task_id: id, status: 'COMPLETED' },
  group_id: 'plant_count',
  text: 'Changed',
  until: NOW,
  pinned: true,
});

const queryAbout = (id: string) => {
  const names = ['photoId', 'mealId', 'meal_id', 'dishId', 'suggestionId', 'recipeId', 'commentId'];
  const others = 'recipeCategory=LUNCH&newQuantity=2&completed=true&level=2&task=1';
  return `${new URLSearchParams(names.map((name) => [name, id]))}&${others}`;
};

/** Returns all entries of a member in the database. */
const entriesOf = (database: Database, username: string) =>
  database
    .prepare(`SELECT name FROM sqlite_master WHERE type = 'table'`)
    .all()
    .flatMap(({ name }) =>
      database
        .prepare(`SELECT '${name}' AS kind, * FROM "${name}" WHERE document ->> '$.username' = ?`)
        .all(username),
    );

/** Returns the ids of the newest entry of each kind, and of the items in its lists. */
function idsIn(entries: ReturnType<typeof entriesOf>): Set<string> {
  const newest = new Map(entries.map(({ kind, id, document }) => [kind, { id, ...parse(document) }]));
  const idsOf = (value: unknown, isListed: boolean): string[] => {
    if (typeof value !== 'object' || value === null) return [];
    const inner = Object.values(value).flatMap((one) => idsOf(one, Array.isArray(value)));
    return isListed && 'id' in value ? [String(value.id), ...inner] : inner;
  };
  return new Set(idsOf([...newest.values()], false));
}

const parse = (document: unknown) => JSON.parse(String(document)) as object;

/**
 * Routes that show or use an entry of another member. Nobody can guess its id: members only know it from a
 * shared link.
 */
const SHARED_BY_LINK = [
  'GET /gateway/recipe-service/public/recipes/:id',
  'GET /monolith/api/kiv_app/v3/meals/:id',
  'GET /monolith/api/kiv_app/v3/reference-recipes/:id',
  'POST /gateway/recipe-service/public/recipes/batchRetrieve',
  'POST /gateway/recipe-service/public/recipes/:id/favourite',
];

/** Returns an id in the same format that doesn't exist. Some routes only accept UUIDs. */
const unknownAs = (id: string) => (UUID.test(id) ? randomUUID() : `not-${id}`);
const UUID = /^[\da-f]{8}-[\da-f-]{27}$/;

const withoutChance = (text: string) =>
  text.replace(/[\da-f]{8}-[\da-f-]{27}|\d{4}-\d\d-\d\dT[\d:.]+Z|eyJ[\w.-]+/g, '');

test('members can’t reach each other’s entries, except those that are shared by link or in the community', async () => {
  const path = join(folder, 'backend.sqlite');
  const { backend, call, log } = await startTestBackend({ database: path });
  await call('rosa', 'POST', '/monolith/api/kiv_app/v3/participant-events', bodyAbout('rosas-event'));
  await call('rosa', 'POST', '/monolith/api/kiv_app/v3/custom-recipes', bodyAbout('rosas-recipe'));
  await call('rosa', 'POST', '/gateway/recipe-service/public/plans?start_date=2026-03-02&pre_populate=true');
  const database = openDatabase(path);
  photos(database).save({ id: 'rosas-photo', username: 'rosa', jpeg: '/9j/' });
  suggestions(database).save({ id: 'rosas-suggestion', username: 'rosa', foodIds: [] });
  const channelId = 'winter-starters';
  chatMessages(database).save({ id: 'rosas-message', username: 'rosa', channelId, text: 'Hi', sentAt: NOW });
  const before = entriesOf(database, 'rosa');
  const ids = idsIn(before);
  expect(ids.size).toBeGreaterThan(30);

  const iat = Math.floor(Date.now() / 1000);
  const chatToken = signToken(database, 'chat', {
    sub: 'account-frank',
    member: 'frank',
    resets: 0,
    iat,
    exp: iat + HOUR_S,
  });
  const shown = new Set<string>();
  for (const { method, path: route } of routesForMembers(backend)) {
    // Skips the unified host, which leads to the same services, and the stream of events, which never ends.
    if (route.startsWith('/unified/') || route === '/chat/events') continue;
    // This route sends back the text that it receives.
    if (route.endsWith('/recipe-from-description')) continue;
    const ask = async (id: string) => {
      const address = route.replace(
        /:\w+(\{(\w+)[^}]*\})?/g,
        (_, _pattern, word) => word ?? encodeURIComponent(id),
      );
      const who = route.startsWith('/chat/') ? { token: chatToken } : 'frank';
      const body = method === 'GET' ? undefined : bodyAbout(id);
      const answer = await call(who, method, `${address}?${queryAbout(id)}`, body);
      return { ...answer, text: withoutChance(JSON.stringify(answer.body).replaceAll(id, '')) };
    };
    const aboutNothing = (await ask('nothing')).text;
    for (const id of ids) {
      const { status, text } = await ask(id);
      // Frank's own data may have changed since `aboutNothing`, so this compares with another unknown id.
      if (status < 400 && text !== aboutNothing && text !== (await ask(unknownAs(id))).text)
        shown.add(`${method} ${route}`);
    }
  }
  expect([...shown].filter((route) => !route.includes('/socialgateway-service/'))).toEqual(SHARED_BY_LINK);
  expect(entriesOf(database, 'rosa')).toEqual(before);
  expect(log).toEqual([]);
});

test('a request that arrives while the member deletes the account leaves no data behind', async () => {
  const path = join(folder, 'deleted.sqlite');
  const { backend, call, tokenOf } = await startTestBackend({ database: path });
  const headers = { authorization: `Bearer ${await tokenOf('frank')}` };
  const upload = '/gateway/userphoto-service/public/photo/upload-url';
  const { upload_url } = (await call('frank', 'POST', upload)).body;
  const range = { 'x-goog-content-length-range': '0,10485760' };
  const meal = { id: 'late', meal_type: 'Lunch', start_at: NOW, start_at_tz: 'UTC', dishes: [] };
  const sendSlowly = (method: string, address: string, given: Record<string, string>, file: Buffer) => {
    const parts = new TransformStream<Uint8Array, Uint8Array>();
    const known = { ...given, 'content-length': String(file.length) };
    const request = { method, headers: known, body: parts.readable, duplex: 'half' };
    const answer = backend.request(address, request);
    const finish = async () => {
      const writer = parts.writable.getWriter();
      await writer.write(file);
      await writer.close();
      return (await answer).status;
    };
    return finish;
  };
  const finishMeal = sendSlowly(
    'POST',
    '/monolith/api/kiv_app/v3/meals',
    headers,
    Buffer.from(JSON.stringify(meal)),
  );
  const finishPhoto = sendSlowly('PUT', upload_url, range, Buffer.from('ffd8ff', 'hex'));
  const farewell = { email: sampleEmail('frank'), country_code: 'GB', is_test: false };
  await call('frank', 'POST', '/gateway/firebaseauth-service/public/user/me/gdpr/delete', farewell);
  expect([await finishMeal(), await finishPhoto()]).toEqual([401, 403]);
  expect(entriesOf(openDatabase(path), 'frank')).toEqual([]);
  const files = [path, `${path}-wal`].map((file) => readFileSync(file, 'latin1'));
  expect(files.join()).not.toContain(sampleEmail('frank'));
});

test('no route for members responds without a valid token', async () => {
  const path = join(folder, 'logins.sqlite');
  let now = Date.parse(NOW);
  const { backend, call } = await startTestBackend({ database: path, trueTime: () => now });
  const signIn = async (username: string) => {
    const login = { email: sampleEmail(username), password: SAMPLE_PASSWORD };
    const address = '/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword';
    return (await call(null, 'POST', address, login)).body as { idToken: string; refreshToken: string };
  };
  const expired = (await signIn('rosa')).idToken;
  now += (HOUR_S + 1) * 1000;
  const { idToken, refreshToken } = await signIn('rosa');
  const [head, , signature] = idToken.split('.');
  const claims = Buffer.from(JSON.stringify({ sub: 'account-rosa', exp: now })).toString('base64url');
  const forgotten = (await signIn('frank')).idToken;
  const farewell = { email: sampleEmail('frank'), country_code: 'GB', is_test: false };
  const deletion = '/gateway/firebaseauth-service/public/user/me/gdpr/delete';
  expect((await call({ token: forgotten }, 'POST', deletion, farewell)).status).toBe(200);

  const logins = {
    none: null,
    expired: { token: expired },
    forged: { token: `${head}.${claims}.${signature}` },
    unsigned: { token: `${head}.${claims}.` },
    'of another kind': { token: refreshToken },
    'of a deleted account': { token: forgotten },
  };
  const routes = routesForMembers(backend);
  expect(routes.length).toBeGreaterThan(300);
  const answered: string[] = [];
  for (const [name, login] of Object.entries(logins)) {
    for (const { method, path: route } of routes) {
      const { status } = await call(login, method, route.replace(/:\w+(\{[^}]*\})?/g, 'x'));
      if (status !== 401) answered.push(`${name}: ${method} ${route} ${status}`);
    }
  }
  expect(answered).toEqual([]);
});
