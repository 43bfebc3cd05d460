import { z } from 'zod';

import type { explanationEndpoints } from '~/services/explanation/endpoints';

import type { AnswerTo } from '../answers.ts';
import { mealsEaten } from '../kept/diary.ts';
import { meals } from '../kept/meals.ts';
import { todayOf } from '../kept/member-days.ts';
import { ownEntry } from '../own-entry.ts';
import { createService, readBody } from '../request.ts';
import { addDays } from '../rules/days.ts';
import { eatenFoodsOf } from '../rules/scores/eaten-foods.ts';
import { adviseForToday, explainMeal } from '../rules/scores/explanation.ts';
import { scorableDish } from '../rules/scores/meal.ts';

/** Explains scores in words. */
export const explanationService = createService();

explanationService.post(
  '/public/explain-meal',
  async (c): Promise<AnswerTo<typeof explanationEndpoints, 'createMealExplanation'>> => {
    const meal = z.object({ dishes: z.array(scorableDish).max(50) });
    const request = await readBody(c, z.object({ meal }));
    return c.json({ explanation: explainMeal(eatenFoodsOf(request.meal.dishes), c.var.body) });
  },
);

explanationService.get(
  '/public/meal-explanation/:mealId',
  (c): AnswerTo<typeof explanationEndpoints, 'createMealExplanation1'> => {
    const { dishes } = ownEntry(c, meals, c.req.param('mealId'), 'meal');
    return c.json({ explanation: explainMeal(eatenFoodsOf(dishes), c.var.body) });
  },
);

explanationService.get(
  '/public/improve-my-day',
  (c): AnswerTo<typeof explanationEndpoints, 'improveMyDay'> => {
    const { database, member } = c.var;
    const yesterday = addDays(todayOf(c.var), -1);
    const eaten = mealsEaten(database, member.id, yesterday, yesterday).flatMap(({ dishes }) =>
      eatenFoodsOf(dishes),
    );
    return c.json({ content: eaten.length > 0 ? adviseForToday(eaten) : null });
  },
);
