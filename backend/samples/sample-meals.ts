import { getTimeZone } from '~/utils/time-zone';

import type { Database } from '../kept/database.ts';
import { keepMeal } from '../kept/diary.ts';
import { giveReward } from '../kept/given-rewards.ts';
import { saveTimeZoneIfReachable } from '../kept/member-days.ts';
import { addDays } from '../rules/days.ts';
import { findFood } from '../tables/foods.ts';
import { photographedDishes } from '../tables/photographed-dishes.ts';

/** The meals of sample members. `dishes` are indexes of `photographedDishes`: each day uses the next one. */
const MENU = [
  { name: 'breakfast', type: 'Breakfast', time: '07:45', dishes: [3, 5, 9, 4] },
  { name: 'lunch', type: 'Lunch', time: '12:15', dishes: [1, 11, 16, 2, 12] },
  { name: 'dinner', type: 'Dinner', time: '18:30', dishes: [15, 17, 0, 13, 18, 14] },
];

/** Gives the member three meals on every day from the first to the last. */
export function addSampleMeals(
  database: Database,
  username: string,
  firstDay: string,
  lastDay: string,
): void {
  for (let day = firstDay, number = 0; day <= lastDay; day = addDays(day, 1), number += 1) {
    for (const { name, type, time, dishes } of MENU) {
      const dish = photographedDishes[dishes[number % dishes.length]!]!;
      const id = `${username}-${name}-${day}`;
      // `time` is in this computer's time zone, which its browser uses as well. Otherwise, members could have
      // dinner in the morning.
      const start_at = new Date(`${day}T${time}`).toISOString();
      saveTimeZoneIfReachable(database, username, getTimeZone(), new Date(start_at));
      const meal = keepMeal(database, {
        id,
        username,
        name: dish.title,
        meal_type: type,
        start_at,
        start_at_tz: getTimeZone(),
        logged_at: start_at,
        updated_at: start_at,
        dishes: [
          {
            id: `${id}-dish`,
            name: dish.title,
            serves: 1,
            serves_eaten: 1,
            scraped_photo_url:
              dish.picture && `http://localhost/cms/pictures/pre-defined-meals/${dish.picture}.jpeg`,
            servings: Object.entries(dish.foods).map(([foodId, grams]) => ({
              id: `${id}-${foodId}`,
              food: { id: foodId },
              quantity: String(grams),
              unit: findFood(foodId)?.portions[0]?.unit,
              eaten: '1',
            })),
          },
        ],
      });
      giveReward(database, meal);
    }
  }
}
