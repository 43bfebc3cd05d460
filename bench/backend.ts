import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { openDatabase, transaction } from '../backend/kept/database.ts';
import { addDays, dayOf } from '../backend/rules/days.ts';
import { addSampleMeals } from '../backend/samples/sample-meals.ts';
import { startTestBackend } from '../backend/test-backend.ts';
import { median, ratio, type Figure } from './figures.ts';

const MEALS_A_DAY = 3;
const MEALS = { fiona: 200, frank: 20_000 };
const ROUNDS = 40;

const REWARDS = '/gateway/rewards-service/public/v1';
const SCORES = '/gateway/scoring-service/public';
const DIARY = '/monolith/api/kiv_app/v3/meals/';
const SEARCH = '/gateway/search-service/public/search/edibles?with_scores=true';

const newMeal = (id: string, start_at: string) => ({
  id,
  meal_type: 'Lunch',
  start_at,
  start_at_tz: 'UTC',
  dishes: [{ id, servings: [{ food: { id: 'kale' }, quantity: 80, unit: 'g' }] }],
});

/**
 * Returns the requests that members wait for most, by name. Each function returns the requests of one round.
 */
function requestsOn(today: string) {
  const week = { from: addDays(today, -6), to: today };
  const [start, end] = [`${week.from}T00:00:00Z`, `${today}T23:59:59Z`];
  const read = (path: string) => () => [['GET', path]] as const;
  return {
    'home screen': read(`${REWARDS}/rewards?time_zone=UTC`),
    'streak calendar': read(`${REWARDS}/rewards/streaks?from_date=${week.from}&to_date=${today}`),
    plants: read(`${REWARDS}/rewards/plant-diversity?from_date=${week.from}&to_date=${today}`),
    levels: read(`${REWARDS}/rewards/character`),
    'diary of a day': read(`${DIARY}?from=${today}T00:00:00Z&to=${end}`),
    'recent meals': read(`${DIARY}recent-meals?limit=20`),
    'scores of a week': read(`${SCORES}/score-meals-with-info?start_date=${start}&end_date=${end}`),
    'diet score': read(`${SCORES}/score-diet-range?endDates=${today}`),
    search: (round: number) =>
      [['POST', SEARCH, { search_term: ['chi', 'brocolli'][round % 2], page: 0, size: 10 }]] as const,
    'advice for a week': read(`/gateway/insights-service/public/v2/advice?from=${week.from}&to=${today}`),
    'logged meal': (round: number, username: string) => {
      const meal = newMeal(`${username}-new-${round}`, `${today}T12:00:00Z`);
      return [
        ['POST', DIARY, meal],
        ['POST', `${REWARDS}/rewards/meal`, { meal: { id: meal.id } }],
      ] as const;
    },
  };
}

/** Compares the backend's response times for a member with 200 meals and for one with 20,000. */
export async function measureBackend(): Promise<Figure[]> {
  const folder = mkdtempSync(join(tmpdir(), 'kiv-bench-'));
  const path = join(folder, 'backend.sqlite');
  const { call } = await startTestBackend({ database: path });
  const today = dayOf(new Date(), 'UTC');
  const database = openDatabase(path);
  for (const [username, count] of Object.entries(MEALS)) {
    const days = Math.ceil(count / MEALS_A_DAY);
    transaction(database, () => addSampleMeals(database, username, addDays(today, 1 - days), today));
  }
  database.close();

  const figures = [];
  for (const [name, requestsFor] of Object.entries(requestsOn(today))) {
    const runs = { fiona: [] as number[], frank: [] as number[] };
    // Alternates between the members, so that other work on the machine affects both.
    for (let round = 0; round < ROUNDS; round += 1) {
      for (const username of ['fiona', 'frank'] as const) {
        const start = performance.now();
        for (const [method, address, body] of requestsFor(round, username)) {
          const { status } = await call(username, method, address, body);
          if (status >= 400) throw new Error(`${method} ${address} failed with status ${status}`);
        }
        runs[username].push(performance.now() - start);
      }
    }
    figures.push(ratio(name, median(runs.frank), median(runs.fiona), 2));
  }
  rmSync(folder, { recursive: true, force: true });
  return figures;
}
