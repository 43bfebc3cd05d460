import type { RecipeSchema } from '~/services/recipe-import/endpoints';

/**
 * Turns a pasted text into a recipe, with one ingredient per line. Skips empty lines and headings such as
 * "Ingredients:".
 */
export const createRecipeSchema = (text: string): RecipeSchema => ({
  title: '',
  ingredients: text
    .split(/[\r\n]+/)
    .map((line) => line.trim())
    .filter((line) => line && !/^ingredients/i.test(line)),
  instructions_list: [],
});
