import { startBackend } from 'test/backend';

import { getCrashReports } from '~/platform/crash-reports/reports';
import { getTimeZone } from '~/utils/time-zone';

import { rewardsEndpoints } from './endpoints';
import { transformMealReward, transformRewardsSummary, type ServerRewardsSummary } from './transforms';

const {
  generateRewards,
  getAccountByCurrency,
  getCharacterProgress,
  getPlantDiversity,
  getRewardsStreaks,
  getRewardsSummary,
  purchaseLevel,
} = rewardsEndpoints.endpoints;

const timeZone = 'UTC';

test('buying a level immediately updates the member’s beans and level everywhere', async () => {
  const { store, log } = await startBackend('frank');
  const { data: before } = await store.dispatch(getRewardsSummary.initiate({ timeZone }));
  await store.dispatch(getAccountByCurrency.initiate({ currency: 'BEAN' }));
  const beans = before!.wallet.BEAN;
  const [levelUpdate] = before!.unlockedItems;
  expect(levelUpdate).toMatchObject({ type: 'LevelUpdateMetadata', unlockedLevel: 2, price: 50 });

  await store.dispatch(purchaseLevel.initiate({ timeZone, productId: 'level-2' }));
  await Promise.all(store.dispatch(rewardsEndpoints.util.getRunningQueriesThunk()));
  const state = store.getState();
  expect(state.coreLoop).toMatchObject({
    currentLevel: 2,
    levelPurchased: {
      balanceBeforePurchase: beans,
      balanceAfterPurchase: beans - 50,
      newBenefits: ['FIBRE'],
    },
  });
  expect(getRewardsSummary.select({ timeZone })(state).data?.wallet.BEAN).toBe(beans - 50);
  expect(getAccountByCurrency.select({ currency: 'BEAN' })(state).data?.balance).toBe(beans - 50);

  const character = await store.dispatch(getCharacterProgress.initiate()).unwrap();
  expect(character.rewards.filter(({ isLocked }) => isLocked)).toHaveLength(3);
  expect(log).toEqual([]);
});

test('a meal returns its rewards, and a failure is reported', async () => {
  const { store, control } = await startBackend('frank');
  const servings = [{ food: { id: 'kale' }, quantity: 100, unit: 'g' as const, eaten: 1 }];
  const meal = { start_at: new Date().toISOString(), start_at_tz: getTimeZone(), dishes: [{ servings }] };
  const tryOut = () =>
    store.dispatch(
      generateRewards.initiate({
        generateMealRewardsRequest: { load_testing: false, meal },
        isEphemeralMeal: true,
      }),
    );
  const { data: reward } = await tryOut();
  expect(reward?.isStreakTrigger).toBe(false);
  expect(reward?.streaks.streakStatus.at(-1)?.status).toBe('today-logged');

  await control({ fault: '500', path: 'rewards/meal' });
  expect(await tryOut()).toMatchObject({ error: { status: 500 } });
  expect(getCrashReports().at(-1)).toMatchObject({
    title: 'Core-Loop Error',
    message: 'Error generating rewards',
  });
});

test('streak days and plants are returned for the requested dates', async () => {
  const { store } = await startBackend('frank');
  const day = new Date(Date.now() - 3 * 24 * 3600 * 1000).toISOString().slice(0, 10);
  const span = { timeZone, fromDate: day, toDate: day };
  expect(await store.dispatch(getRewardsStreaks.initiate(span)).unwrap()).toEqual({
    streakStatus: [{ date: day, status: 'logged' }],
    currentStreakLength: 12,
    longestStreakLength: 12,
    totalStreakHitDates: 12,
  });
  const { totalPlants, plants } = await store.dispatch(getPlantDiversity.initiate(span)).unwrap();
  expect(totalPlants).toBeGreaterThan(0);
  expect(plants).toHaveLength(totalPlants);
});

test('unknown and missing values cause no errors', () => {
  const summary: ServerRewardsSummary = {
    level_details: { next_level_price: 50 },
    wallet: [
      { currency: 'AVOCADO', balance: 3 },
      { currency: 'PEAR', balance: 9 },
    ],
    streak: { length: 0, total_length: 0 },
    avatar_metadata: { mood: 'GRUMPY' },
    aggregated_logging_details: { total_meals_today: 0, total_plants_this_week: 0 },
  };
  expect(transformRewardsSummary(summary)).toMatchObject({
    wallet: { BEAN: 0, AVOCADO: 3 },
    avatarMetadata: { mood: undefined },
    unlockedItems: [],
  });
  const unlocked_items = [{ type: 'Surprise' }, { type: 'LevelUpdateMetadata', currency: 'PEAR' }];
  expect(transformRewardsSummary({ ...summary, unlocked_items }).unlockedItems).toMatchObject([
    { currency: 'AVOCADO' },
  ]);

  const reward = transformMealReward({
    reward_breakdowns: [
      { currency: 'AVOCADO', value: 5, category: 'FIBRE' },
      { currency: 'BEAN', category: 'MEAL_SCORE', foods: [{ id: 'kale', name: 'Kale' }] },
    ],
    streak: { current_streak_length: 2, streak_status: { '2026-03-02': 'REPAIRED', '2026-03-03': 'ODD' } },
  });
  expect(reward.rewardBreakdown).toMatchObject([
    { beans: 0, foodItems: [] },
    { beans: 0, foodItems: [{ id: 'kale', imageUrl: undefined }] },
  ]);
  expect(reward.streaks.streakStatus.map(({ status }) => status)).toEqual(['repaired', 'empty']);
});
