import { AVERAGE_BODY } from './body.ts';
import type { Meal } from './meal.ts';
import { scoresByDay } from './meal-days.ts';

const eat = (day: string, ...foods: string[]) => {
  const servings = foods.map((id) => ({ id, food: { id }, quantity: '100', unit: 'g', eaten: '1' }));
  return { day, dishes: [{ id: day, serves: 1, serves_eaten: 1, servings }] } as unknown as Meal;
};

test("test meals don't count for the score of a day", () => {
  const meals = [
    eat('2026-12-24', 'test-muffin'),
    eat('2026-12-24', 'apple'),
    eat('2026-12-25', 'test-muffin'),
  ];
  const scores = scoresByDay(meals, AVERAGE_BODY);
  expect([...scores]).toEqual([['2026-12-24', 90]]);
});
