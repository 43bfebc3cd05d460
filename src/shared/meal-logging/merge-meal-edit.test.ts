import { Meal } from '~/domain/meal/meal';
import type { ServerMeal } from '~/services/journal/types';

import { mergeMealEdit } from './merge-meal-edit';

const food = (id: string, quantity = '100') => ({ id, food: { id, name: id }, quantity });
const dish = (id: string, ...servings: ReturnType<typeof food>[]) => ({ id, name: id, serves: 1, servings });

const storedMeal = (...dishes: ReturnType<typeof dish>[]): ServerMeal => ({
  id: 'lunch',
  name: 'Lunch',
  dishes,
  photos: [],
  photo: null,
  start_at: '2025-03-04T12:00:00.000Z',
  updated_at: '',
});

/** Returns the content of each dish, as "name: food amount". */
const contentOf = ({ dishes }: Pick<ServerMeal, 'dishes'>) =>
  dishes.map(({ name, servings }) =>
    [`${name}:`, ...servings.map(({ id, quantity }) => `${id} ${quantity}`)].join(' '),
  );

test('if two phones change the foods of a meal, both changes are kept', () => {
  const before = storedMeal(
    dish('bowl', food('rice'), food('kale'), food('tofu'), food('peas')),
    dish('tea', food('milk')),
    dish('cake', food('plum')),
  );
  const here = new Meal(before);
  here.updateServingQuantityFromDish('bowl', 'rice', { quantity: 150 });
  here.removeServingFromDish('bowl', 'kale');
  here.insertServingIntoDish('bowl', food('salt', '1'));
  here.insertDish(dish('soup', food('leek')));
  here.dishes[0]!.name = 'Big bowl';
  here.dishes[2]!.name = 'Plum cake';
  const stored = storedMeal(
    dish('bowl', food('rice', '80'), food('kale'), food('tofu', '50'), food('beans')),
    dish('tea', food('milk'), food('honey')),
    dish('nuts', food('almonds')),
  );
  const merged = mergeMealEdit({
    before,
    after: here.serialize(),
    stored: { ...stored, name: 'Late lunch' },
  });
  expect(merged.name).toBe('Late lunch');
  expect(contentOf(merged)).toEqual([
    'Big bowl: salt 1 rice 150 tofu 50 beans 100',
    'tea: milk 100 honey 100',
    'soup: leek 100',
    'nuts: almonds 100',
  ]);
});
