import type { recipeImport } from '../en/recipe-import';
import type { BritishTexts } from '../types';

const analysing = { title: 'Analysing your description' };

export const britishRecipeImport: BritishTexts<typeof recipeImport> = {
  'recipe-import-description': { 'import-phase': { recipe: { analysing }, meal: { analysing } } },
};
