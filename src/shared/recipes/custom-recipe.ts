import type { PlainServing } from '~/domain/meal/serving';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { AppException } from '~/utils/app-exception';
import { isDeepEqual } from '~/utils/is-deep-equal';

export const maxRecipeNameLength = 256;

/** A recipe that may still be incomplete. */
export type RecipeDraft = Partial<CustomRecipe>;

export type RecipeChanges = Partial<CustomRecipe> & { id: string };

/** Trims and shortens the name. If this cuts an emoji in half, removes the rest of it. */
const cleanName = (name = ''): string =>
  name
    .trim()
    .slice(0, maxRecipeNameLength)
    .replace(/[\uD800-\uDBFF]$/, '');

const cleanServing = ({ product: _, ...serving }: PlainServing): PlainServing => ({
  ...serving,
  food_state: null,
  quantity_method: null,
});

function needId({ id }: RecipeDraft): string {
  if (!id) throw new AppException('Unable to submit recipe, missing id');
  return id;
}

/** Returns the recipe in the form that the server accepts. Throws if something is missing. */
export function validateCustomRecipe({ score: _, ...recipe }: RecipeDraft): CustomRecipe {
  const id = needId(recipe);
  if (!recipe.number_of_servings) {
    throw new AppException('Unable to submit recipe, missing number of servings');
  }
  if (!recipe.servings) throw new AppException('Unable to submit recipe, missing servings');
  return { ...recipe, id, name: cleanName(recipe.name), servings: recipe.servings.map(cleanServing) };
}

/** Returns changes of a recipe in the form that the server accepts. Throws if the id is missing. */
export function validatePartialCustomRecipe({ score: _, ...changes }: RecipeDraft): RecipeChanges {
  const cleaned: RecipeChanges = { ...changes, id: needId(changes) };
  if (changes.name) cleaned.name = cleanName(changes.name);
  if (changes.servings) cleaned.servings = changes.servings.map(cleanServing);
  return cleaned;
}

/** Returns where the recipe comes from, for example "user_created". */
export function originForRecipe(
  recipe: Pick<RecipeDraft, 'origin' | 'cloned_from_recipe_id' | 'cloned_from_reference_recipe_id'>,
): string | undefined {
  if ('origin' in recipe) return recipe.origin;
  if (recipe.cloned_from_recipe_id) return 'scraping';
  return recipe.cloned_from_reference_recipe_id ? 'uk_chefs' : 'user_created';
}

interface Comparison {
  originalRecipe?: RecipeDraft;
  compareTo: RecipeDraft;
}

/** Returns the parts of an ingredient that the member can change. The score isn't one of them. */
export const contentOfServing = ({
  id,
  food,
  eaten,
  quantity,
  unit,
  quantity_method,
  serving_size,
  custom_display_text,
}: PlainServing) => ({
  id,
  food: { ...food, score: undefined },
  eaten,
  quantity,
  unit: unit ?? null,
  quantity_method,
  serving_size,
  custom_display_text,
});

const servingsOf = ({ servings }: RecipeDraft = {}) => servings?.map(contentOfServing);

const contentOf = (recipe: RecipeDraft = {}) => ({
  name: recipe.name,
  number_of_servings: recipe.number_of_servings,
  photo: recipe.photo,
  servings: servingsOf(recipe),
});

export const hasRecipeBeenEdited = ({ originalRecipe, compareTo }: Comparison): boolean =>
  !isDeepEqual(contentOf(originalRecipe), contentOf(compareTo));

/**
 * Whether it is enough to send the changed fields. If an ingredient has changed, the whole recipe has to be
 * sent.
 */
export const isCustomRecipeChangesPatchable = ({ originalRecipe, compareTo }: Comparison): boolean =>
  isDeepEqual(servingsOf(originalRecipe), servingsOf(compareTo));

/** Returns the changed fields, or `undefined` if the whole recipe has to be sent. */
export function getRecipePatchableChanges(comparison: Comparison): RecipeDraft | undefined {
  const { originalRecipe, compareTo } = comparison;
  if (!originalRecipe || !isCustomRecipeChangesPatchable(comparison)) return undefined;
  // `originalRecipe` may not have a name or a photo yet.
  const fields = new Set(['name', 'photo', ...Object.keys(originalRecipe)] as (keyof RecipeDraft)[]);
  const changed = [...fields].filter(
    (field) => field !== 'servings' && compareTo[field] && compareTo[field] !== originalRecipe[field],
  );
  return Object.fromEntries(changed.map((field) => [field, compareTo[field]]));
}
