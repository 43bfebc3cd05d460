import type { PlainDish } from '~/domain/meal/dish';
import { Meal, type PlainMeal } from '~/domain/meal/meal';
import type { PlainServing } from '~/domain/meal/serving';
import { isDeepEqual } from '~/utils/is-deep-equal';
import { mergeLists } from '~/utils/merge-lists';

import { hasExistingMealBeenEdited } from './has-existing-meal-been-edited';

interface Edit {
  /** The meal when the member began to edit it. */
  before: PlainMeal;
  after: PlainMeal;
  /** The meal as it is stored now. Another phone may have changed it. */
  stored: PlainMeal;
}

/**
 * Applies the member's changes to the stored meal. If another phone has changed the same thing, the member's
 * change wins.
 */
export function mergeMealEdit({ before, after, stored }: Edit): PlainMeal {
  const isChanged = (part: Partial<PlainMeal>) => hasExistingMealBeenEdited(before, { ...before, ...part });
  const { start_at, start_at_tz, ...others } = after;
  const parts = Object.entries(others).map(([field, value]) => ({ [field]: value }));
  const changed = [{ start_at, start_at_tz }, ...parts].filter(isChanged);
  const dishes = mergeLists(
    { before: before.dishes, after: after.dishes, stored: stored.dishes },
    { isSame: isEatenAlike, merge: mergeDish },
  );
  return new Meal(Object.assign({}, stored, ...changed, { dishes })).serialize();
}

function mergeDish({ before, after, stored }: Record<keyof Edit, PlainDish>): PlainDish {
  const changed = Object.entries(after).filter(
    ([field, value]) => !isDeepEqual(value, before[field as keyof PlainDish]),
  );
  const servings = mergeLists(
    { before: before.servings, after: after.servings, stored: stored.servings },
    { isSame: isSameServing },
  );
  return { ...stored, ...Object.fromEntries(changed), servings };
}

const isSameMeal = (one: PlainDish, other: PlainDish) =>
  !hasExistingMealBeenEdited({ id: 'meal', dishes: [one] }, { id: 'meal', dishes: [other] });

/**
 * Ignores the name. If the member has only renamed a dish and another phone has deleted it, it stays deleted.
 */
const isEatenAlike = (one: PlainDish, other: PlainDish) => isSameMeal(one, { ...other, name: one.name });

const isSameServing = (one: PlainServing, other: PlainServing) =>
  isSameMeal({ id: 'dish', servings: [one] }, { id: 'dish', servings: [other] });
