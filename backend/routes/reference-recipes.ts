import type { Context } from 'hono';

import { customRecipes } from '../data/custom-recipes.ts';
import { findRecipe, recipes } from '../data/recipes.ts';
import {
  catalogueRecipeRecord,
  customRecipeRecord,
  recipeCard,
  sharedRecipeRecord,
} from '../records/recipe.ts';
import { createService, found, type MembersOnly } from '../request.ts';

/** Any recipe by its id: of the catalogue, the member's own, or one that they have a link to. */
export const referenceRecipesService = createService();

export function readRecipe(c: Context<MembersOnly>, id: string) {
  const fromCatalogue = findRecipe(id);
  if (fromCatalogue) return catalogueRecipeRecord(c, fromCatalogue);
  const recipe = customRecipes(c.var.database).get(id);
  if (!recipe) return undefined;
  return recipe.username === c.var.member.id ? customRecipeRecord(c, recipe) : sharedRecipeRecord(c, recipe);
}

referenceRecipesService.get('/', (c) => c.json(recipes.map((recipe) => recipeCard(c, recipe))));

referenceRecipesService.get('/:id', (c) => c.json(found(readRecipe(c, c.req.param('id')), 'recipe')));
