import type { PlainServing } from '~/domain/meal/serving';
import type { CustomRecipe } from '~/services/recipe-controller/types';
import { AppException } from '~/utils/app-exception';
import { isDeepEqual } from '~/utils/is-deep-equal';

export const maxRecipeNameLength = 256;

/** A recipe while it is written, or as much of it as is known. */
export type RecipeDraft = Partial<CustomRecipe>;

export type RecipeChanges = Partial<CustomRecipe> & { id: string };

/** A sign whose second half is cut off goes with it. */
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

/** The recipe as its service takes it. */
export function validateCustomRecipe({ score: _, ...recipe }: RecipeDraft): CustomRecipe {
  const id = needId(recipe);
  if (!recipe.number_of_servings) {
    throw new AppException('Unable to submit recipe, missing number of servings');
  }
  if (!recipe.servings) throw new AppException('Unable to submit recipe, missing servings');
  return { ...recipe, id, name: cleanName(recipe.name), servings: recipe.servings.map(cleanServing) };
}

/** Changes of a recipe as its service takes them. */
export function validatePartialCustomRecipe({ score: _, ...changes }: RecipeDraft): RecipeChanges {
  const cleaned: RecipeChanges = { ...changes, id: needId(changes) };
  if (changes.name) cleaned.name = cleanName(changes.name);
  if (changes.servings) cleaned.servings = changes.servings.map(cleanServing);
  return cleaned;
}

/** How the recipe came about. */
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

/** What of an ingredient the member can change. A score comes by itself. */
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

/** Changed ingredients are sent with the whole recipe. */
export const isCustomRecipeChangesPatchable = ({ originalRecipe, compareTo }: Comparison): boolean =>
  isDeepEqual(servingsOf(originalRecipe), servingsOf(compareTo));

/** The changed fields, for a recipe that needn't be sent whole. */
export function getRecipePatchableChanges(comparison: Comparison): RecipeDraft | undefined {
  const { originalRecipe, compareTo } = comparison;
  if (!originalRecipe || !isCustomRecipeChangesPatchable(comparison)) return undefined;
  // A recipe may get its first name or photo.
  const fields = new Set(['name', 'photo', ...Object.keys(originalRecipe)] as (keyof RecipeDraft)[]);
  const changed = [...fields].filter(
    (field) => field !== 'servings' && compareTo[field] && compareTo[field] !== originalRecipe[field],
  );
  return Object.fromEntries(changed.map((field) => [field, compareTo[field]]));
}
