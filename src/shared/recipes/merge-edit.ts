import type { CustomRecipe } from '~/services/recipe-controller/types';
import { isDeepEqual } from '~/utils/is-deep-equal';
import { mergeLists } from '~/utils/merge-lists';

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
    servings: mergeLists(
      { before: before.servings, after: after.servings, stored: stored.servings },
      { isSame: (one, other) => isDeepEqual(contentOfServing(one), contentOfServing(other)) },
    ),
    text_servings: mergeLists(
      { before: before.text_servings, after: after.text_servings, stored: stored.text_servings },
      { isSame: isDeepEqual },
    ),
  };
}
