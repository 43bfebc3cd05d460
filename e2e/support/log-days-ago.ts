import { SAMPLE_PASSWORD } from '../../backend/samples/sample-members.ts';
import type { RunningApp } from './app.ts';

/**
 * Logs a meal for fiona around noon, in this time zone, on each of these days. Then sets the backend's time
 * to `now`.
 */
export async function logDaysAgo(
  { origin, control }: RunningApp,
  zone: string,
  now: string,
  daysAgo: number[],
) {
  const post = async (path: string, body: object, headers?: HeadersInit) =>
    (await fetch(origin + path, { method: 'POST', headers, body: JSON.stringify(body) })).json();
  const { idToken } = await post('/identitytoolkit.googleapis.com/v1/accounts:signInWithPassword', {
    email: 'fiona@kiv.test',
    password: SAMPLE_PASSWORD,
  });
  const noonInUtc = zone === 'Asia/Tokyo' ? 3 : 20;
  for (const days of daysAgo.toSorted((one, other) => other - one)) {
    const [year = 0, month = 0, day = 0] = now.slice(0, 10).split('-').map(Number);
    const start_at = new Date(Date.UTC(year, month - 1, day - days, noonInUtc)).toISOString();
    await control({ time: start_at });
    const dishes = [{ id: `dish-${days}`, serves: 1, serves_eaten: 1, servings: [] }];
    const meal = { id: `meal-${days}`, meal_type: 'Lunch', start_at, start_at_tz: zone, dishes };
    await post('/monolith/api/kiv_app/v3/meals/', meal, { authorization: `Bearer ${idToken}` });
  }
  await control({ time: now });
}
