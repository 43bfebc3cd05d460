import { startTestBackend } from '../test-backend.ts';

const DAY = 24 * 3600 * 1000;

test('the summary follows the ledger and the member’s own day', async () => {
  const { call } = await startTestBackend();
  const utcDay = (daysLater: number) => new Date(Date.now() + daysLater * DAY).toISOString().slice(0, 10);
  const summary = async (username: string, daysLater: number, timeZone = '') => {
    await call(null, 'GET', `/dev?time=${utcDay(daysLater)}T12:00:00Z`);
    const path = `/gateway/rewards-service/public/v1/rewards?time_zone=${timeZone}`;
    return (await call(username, 'GET', path)).body;
  };
  const types = (body: { unlocked_items: { type: string }[] }) => body.unlocked_items.map(({ type }) => type);

  const today = await summary('frank', 0);
  expect(today).toMatchObject({
    level_details: { current_level_number: 1, next_level_price: 50 },
    wallet: [
      { currency: 'BEAN', balance: 120 },
      { currency: 'AVOCADO', balance: 0 },
    ],
    streak: { total_length: 12, latest_hit_date: utcDay(-1) },
    aggregated_logging_details: { total_meals_today: 0 },
  });
  expect(types(today)).toEqual(['LevelUpdateMetadata', 'ReadinessScoreMetadata']);

  const missedADay = await summary('frank', 1);
  expect(missedADay.streak.total_length).toBe(0);
  expect(types(missedADay)).toContain('StreakRepairAvailable');
  expect(types(await summary('frank', 2))).not.toContain('StreakRepairAvailable');

  // Lunchtime in London is the next day already in the east of the Pacific.
  const there = await summary('frank', 0, 'Pacific/Kiritimati');
  expect(there.streak.latest_hit_date).toBe(utcDay(0));

  const beginner = await summary('fiona', 0);
  expect(beginner).toMatchObject({
    streak: { total_length: 0 },
    avatar_metadata: { mood: 'CURIOUS' },
    unlocked_items: [],
  });
});
