import { z } from 'zod';

import { mealsEaten } from '../data/diary.ts';
import { meals, scorableDish } from '../data/meals.ts';
import { ownEntry } from '../own-entry.ts';
import { createService, readBody } from '../request.ts';
import { addDays, dayOf } from '../rules/days.ts';
import { eatenFoodsOf } from '../rules/eaten-foods.ts';
import { adviseForToday, explainMeal } from '../rules/explanation.ts';
import { timeZoneOf } from '../rules/meal-days.ts';

/** Explains scores in words. */
export const explanationService = createService();

explanationService.post('/public/explain-meal', async (c) => {
  const meal = z.object({ dishes: z.array(scorableDish).max(50) });
  const request = await readBody(c, z.object({ meal }));
  return c.json({ explanation: explainMeal(eatenFoodsOf(request.meal.dishes)) });
});

explanationService.get('/public/meal-explanation/:mealId', (c) => {
  const { dishes } = ownEntry(c, meals, c.req.param('mealId'), 'meal');
  return c.json({ explanation: explainMeal(eatenFoodsOf(dishes)) });
});

explanationService.get('/public/improve-my-day', (c) => {
  const { database, clock, member } = c.var;
  // The request names no time zone: the member is where they last ate.
  const [latest] = meals(database).all(
    { username: member.id },
    { by: 'time', isNewestFirst: true, limit: 1 },
  );
  if (!latest) return c.json({ content: null });
  const yesterday = addDays(dayOf(clock.now(), timeZoneOf(latest)), -1);
  const eaten = mealsEaten(database, member.id, yesterday, yesterday).flatMap(({ dishes }) =>
    eatenFoodsOf(dishes),
  );
  return c.json({ content: eaten.length > 0 ? adviseForToday(eaten) : null });
});
