import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { openDatabase, type Database } from './data/database.ts';
import { photos } from './data/photos.ts';
import { suggestions } from './data/suggestions.ts';
import { startTestBackend } from './test-backend.ts';

const folder = mkdtempSync(join(tmpdir(), 'members-apart-'));
afterAll(() => rmSync(folder, { recursive: true }));

const NOW = '2026-03-04T12:00:00Z';

/** What the app would send about an entry with this id, whatever kind it is of. */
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
});

const queryAbout = (id: string) => {
  const names = ['photoId', 'mealId', 'meal_id', 'dishId', 'suggestionId', 'recipeId', 'commentId'];
  const others = 'recipeCategory=LUNCH&newQuantity=2&completed=true&level=2&task=1';
  return `${new URLSearchParams(names.map((name) => [name, id]))}&${others}`;
};

/** Everything that the database keeps of a member. */
const entriesOf = (database: Database, username: string) =>
  database
    .prepare(`SELECT name FROM sqlite_master WHERE type = 'table'`)
    .all()
    .flatMap(({ name }) =>
      database
        .prepare(`SELECT '${name}' AS kind, * FROM "${name}" WHERE document ->> '$.username' = ?`)
        .all(username),
    );

/** Nobody can guess these ids: who has one was given it. */
const SHARED_BY_LINK = [
  'POST /gateway/recipe-service/public/recipes/batchRetrieve',
  'GET /gateway/recipe-service/public/recipes/:id',
  'GET /monolith/api/kiv_app/v3/meals/:id',
  'GET /monolith/api/kiv_app/v3/reference-recipes/:id',
];

const withoutChance = (text: string) =>
  text.replace(/[\da-f]{8}-[\da-f-]{27}|\d{4}-\d\d-\d\dT[\d:.]+Z|eyJ[\w.-]+/g, '');

test('another member’s id counts as none, save for what is shared by link or in the community', async () => {
  const path = join(folder, 'backend.sqlite');
  const { backend, call, log } = await startTestBackend({ database: path });
  await call('rosa', 'POST', '/monolith/api/kiv_app/v3/participant-events', bodyAbout('rosas-event'));
  await call('rosa', 'POST', '/monolith/api/kiv_app/v3/custom-recipes', bodyAbout('rosas-recipe'));
  await call('rosa', 'POST', '/gateway/recipe-service/public/plans?start_date=2026-03-02&pre_populate=true');
  const database = openDatabase(path);
  photos(database).save({ id: 'rosas-photo', username: 'rosa', jpeg: '/9j/' });
  suggestions(database).save({ id: 'rosas-suggestion', username: 'rosa', foodIds: [] });
  const before = entriesOf(database, 'rosa');
  const newestOfEachKind = new Map(before.map(({ kind, id }) => [kind, String(id)]));
  const ids = new Set(newestOfEachKind.values());
  expect(ids.size).toBeGreaterThan(15);

  const shown = new Set<string>();
  const routes = backend.routes.filter(
    ({ method, path: route }) => method !== 'ALL' && /^\/(gateway|monolith)\//.test(route),
  );
  for (const { method, path: route } of routes) {
    const ask = async (id: string) => {
      const address = route.replace(
        /:\w+(\{(\w+)[^}]*\})?/g,
        (_, _pattern, word) => word ?? encodeURIComponent(id),
      );
      const body = method === 'GET' ? undefined : bodyAbout(id);
      const answer = await call('frank', method, `${address}?${queryAbout(id)}`, body);
      return { ...answer, text: withoutChance(JSON.stringify(answer.body).replaceAll(id, '')) };
    };
    for (const id of ids) {
      const { status, text } = await ask(id);
      if (status < 400 && text !== (await ask(`not-${id}`)).text) shown.add(`${method} ${route}`);
    }
  }
  expect([...shown].filter((route) => !route.includes('/socialgateway-service/'))).toEqual(SHARED_BY_LINK);
  expect(entriesOf(database, 'rosa')).toEqual(before);
  expect(log).toEqual([]);
});
