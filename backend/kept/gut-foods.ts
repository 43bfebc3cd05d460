import { gutFoodsOf, type GutFoods } from '../rules/gut-results.ts';
import { findFood, type Food } from '../tables/foods.ts';
import { collection } from './collection.ts';
import type { Own } from './own.ts';

const toldGutFoods = collection<{ id: string; username: string } & Record<keyof GutFoods, string[]>>(
  'gut_food',
);

const idsOf = (foods: readonly Food[]) => foods.map(({ id }) => id);
const withIds = (ids: readonly string[]) => ids.flatMap((id) => findFood(id) ?? []);

/** The foods that the member's gut results name. What was told once stays, also when other foods become known. */
export function ownGutFoods({ database, member }: Pick<Own, 'database' | 'member'>): GutFoods {
  const { id } = member;
  const found = () => {
    const { boosters, suppressors } = gutFoodsOf(id);
    return { id, username: id, boosters: idsOf(boosters), suppressors: idsOf(suppressors) };
  };
  const told = toldGutFoods(database).get(id) ?? toldGutFoods(database).save(found());
  return { boosters: withIds(told.boosters), suppressors: withIds(told.suppressors) };
}
