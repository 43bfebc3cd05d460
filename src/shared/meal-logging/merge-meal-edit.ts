import type { PlainDish } from '~/domain/meal/dish';
import { Meal, type PlainMeal } from '~/domain/meal/meal';
import type { PlainServing } from '~/domain/meal/serving';
import { isDeepEqual } from '~/utils/is-deep-equal';
import { mergeLists } from '~/utils/merge-lists';

import { hasExistingMealBeenEdited } from './has-existing-meal-been-edited';

interface Edit {
  /** The meal as the member began to change it. */
  before: PlainMeal;
  after: PlainMeal;
  /** As it is now: another phone may have changed it meanwhile. */
  stored: PlainMeal;
}

/** Lays what the member has changed over the meal as it is stored. What both have changed is as the member wants it. */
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

/** A dish that was only given another name here is gone once it was taken out there. */
const isEatenAlike = (one: PlainDish, other: PlainDish) => isSameMeal(one, { ...other, name: one.name });

const isSameServing = (one: PlainServing, other: PlainServing) =>
  isSameMeal({ id: 'dish', servings: [one] }, { id: 'dish', servings: [other] });
