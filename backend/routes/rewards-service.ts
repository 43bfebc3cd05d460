import { z } from 'zod';

import { type LedgerEntry, ledger } from '../data/ledger.ts';
import { createService, readQuery } from '../request.ts';
import { addDays, dayOf, isTimeZone, weekStart } from '../rules/days.ts';
import {
  balanceOf,
  levelOf,
  mealsOn,
  plantsBetween,
  priceOfLevel,
  type Streak,
  streakOf,
  UNLOCKS_AT_LEVEL,
} from '../rules/rewards.ts';

/** What a member has earned by logging meals: beans, avocados, levels and streaks, all worked out from the ledger. */
export const rewardsService = createService();

const timeZone = z
  .string()
  .default('')
  .transform((name) => name || 'UTC')
  .refine(isTimeZone, 'No such time zone');

rewardsService.get('/public/v1/rewards', (c) => {
  const query = readQuery(c, z.object({ time_zone: timeZone, include_greeting: z.string().optional() }));
  const { database, clock, member } = c.var;
  const entries = ledger(database).all({ username: member.id });
  const today = dayOf(clock.now(), query.time_zone);
  const streak = streakOf(entries, today, query.time_zone);
  const mealsToday = mealsOn(entries, today, query.time_zone);
  const level = levelOf(entries);

  return c.json({
    level_details: { current_level_number: level, next_level_price: priceOfLevel(level + 1) },
    wallet: [
      { currency: 'BEAN', balance: balanceOf(entries, 'BEAN') },
      { currency: 'AVOCADO', balance: balanceOf(entries, 'AVOCADO') },
    ],
    greeting_text: query.include_greeting === 'false' ? undefined : greet(streak, mealsToday),
    streak: { length: streak.length, total_length: streak.length, latest_hit_date: streak.latestHit },
    avatar_metadata: { mood: moodOf(streak, mealsToday) },
    unlocked_items: unlockedItems(entries, streak, today),
    aggregated_logging_details: {
      total_meals_today: mealsToday,
      total_plants_this_week: plantsBetween(entries, weekStart(today), today, query.time_zone).length,
    },
  });
});

function greet(streak: Streak, mealsToday: number): string {
  if (mealsToday > 0) return 'Nicely done today. See you at your next meal!';
  if (streak.length > 0) return `Snap a meal to make it <b>${streak.length + 1} days</b> in a row.`;
  return 'Snap your next meal, and I’ll tell you what’s good in it.';
}

function moodOf(streak: Streak, mealsToday: number) {
  if (streak.latestHit === undefined) return 'CURIOUS';
  if (mealsToday === 0) return streak.length > 0 ? 'NEUTRAL' : 'SLEEPY';
  return streak.length >= 7 ? 'THRIVING' : 'ENERGISED';
}

function unlockedItems(entries: LedgerEntry[], streak: Streak, today: string) {
  const next = levelOf(entries) + 1;
  const price = priceOfLevel(next);
  const items = [];
  if (balanceOf(entries, 'BEAN') >= price) {
    const unlocked = Object.entries(UNLOCKS_AT_LEVEL).filter(([, level]) => level === next);
    items.push({
      type: 'LevelUpdateMetadata',
      unlocked_level: next,
      price,
      currency: 'BEAN',
      product_id: `level-${next}`,
      unlocks_rewards: unlocked.map(([category]) => category),
    });
  }
  if (streak.repairable) items.push({ type: 'StreakRepairAvailable', repairable_date: streak.repairable });
  // Yesterday's meals say how ready the member is for today.
  if (streak.hits.has(addDays(today, -1))) items.push({ type: 'ReadinessScoreMetadata' });
  if (next > 2) items.push({ type: 'LearningMetadata' });
  return items;
}
