import type { CustomRecipe } from '~/services/recipe-controller/types';
import { isDeepEqual } from '~/utils/is-deep-equal';

import { contentOfServing, type RecipeDraft } from './custom-recipe';

interface Edit {
  /** The recipe as the member began to change it. */
  before: RecipeDraft;
  after: RecipeDraft;
  /** As it is now: another phone may have changed it meanwhile. */
  stored: CustomRecipe;
}

/** Lays what the member has changed over the recipe as it is stored. What both have changed is as the member wants it. */
export function mergeEdit({ before, after, stored }: Edit): CustomRecipe {
  const fields = (['name', 'number_of_servings', 'photo'] as const).filter(
    (field) => !isDeepEqual(before[field], after[field]),
  );
  return {
    ...stored,
    ...Object.fromEntries(fields.map((field) => [field, after[field]])),
    servings: mergeLists(before.servings, after.servings, stored.servings, contentOfServing),
    text_servings: mergeLists(before.text_servings, after.text_servings, stored.text_servings),
  };
}

function mergeLists<Item extends { id: string }>(
  before: Item[] = [],
  after: Item[] = [],
  stored: Item[] | undefined,
  contentOf: (item: Item) => unknown = (item) => item,
): Item[] | undefined {
  const isSame = (one: Item, other: Item | undefined) =>
    other !== undefined && isDeepEqual(contentOf(one), contentOf(other));
  const findIn = (items: Item[], { id }: Item) => items.find((item) => item.id === id);
  const isUntouched =
    before.length === after.length && before.every((item, place) => isSame(item, after[place]));
  if (isUntouched || !stored) return stored;
  const kept = after.flatMap((item) =>
    isSame(item, findIn(before, item)) ? (findIn(stored, item) ?? []) : item,
  );
  const added = stored.filter((item) => !findIn(before, item) && !findIn(after, item));
  return [...kept, ...added];
}
