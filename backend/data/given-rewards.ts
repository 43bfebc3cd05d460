import { dayLogged, type MealReward, rewardFor } from '../rules/meal-reward.ts';
import { collection } from './collection.ts';
import { type Database, transaction } from './database.ts';
import { ledger, type LedgerEntry } from './ledger.ts';
import { type Meal, meals } from './meals.ts';

/** What each meal was rewarded with, by the id of the meal. */
const givenRewards = collection<{ id: string; username: string; reward: MealReward }>('given_reward');

/** Rewards a logged meal once; whoever asks again is told the same. */
export function giveReward(database: Database, meal: Meal, mayRepair: boolean): MealReward {
  const given = givenRewards(database).get(meal.id);
  if (given) return given.reward;

  const { id, username, logged_at: at } = meal;
  const logged = meals(database).all({ username });
  const before = {
    meals: logged.slice(
      0,
      logged.findIndex((one) => one.id === id),
    ),
    entries: ledger(database).all({ username }),
  };
  const reward = rewardFor(meal, before, mayRepair);
  const book = (line: Pick<LedgerEntry, 'currency' | 'amount' | 'reason'>) =>
    ledger(database).save({ id: `${line.reason.type}-${id}`, username, at, ...line });
  transaction(database, () => {
    book({ currency: 'BEAN', amount: reward.beans, reason: { type: 'meal', mealId: id } });
    if (reward.avocados > 0)
      book({
        currency: 'AVOCADO',
        amount: reward.avocados,
        reason: { type: 'streak', day: dayLogged(meal) },
      });
    if (reward.repairedDay)
      book({ currency: 'BEAN', amount: 0, reason: { type: 'streak-repair', day: reward.repairedDay } });
    givenRewards(database).save({ id, username, reward });
  });
  return reward;
}
