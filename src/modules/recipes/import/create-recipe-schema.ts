import type { RecipeSchema } from '~/services/recipe-import/endpoints';

/** One ingredient a line, as people copy them, with or without the heading. */
export const createRecipeSchema = (text: string): RecipeSchema => ({
  title: '',
  ingredients: text
    .split(/[\r\n]+/)
    .map((line) => line.trim())
    .filter((line) => line && !/^ingredients/i.test(line)),
  instructions_list: [],
});
