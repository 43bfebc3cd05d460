import type { CustomRecipe } from '~/services/recipe-controller/types';
import { isDeepEqual } from '~/utils/is-deep-equal';
import { mergeLists } from '~/utils/merge-lists';

import { contentOfServing, type RecipeDraft } from './custom-recipe';

interface Edit {
  /** The recipe when the member started to change it. */
  before: RecipeDraft;
  after: RecipeDraft;
  /** The recipe as it is stored now. Another phone may have changed it. */
  stored: CustomRecipe;
}

/**
 * Applies the member's changes to the stored recipe. If another phone has changed the same thing, the
 * member's change wins.
 */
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
