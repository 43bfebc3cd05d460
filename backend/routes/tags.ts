import type { foodBrowseApi } from '~/services/monolith/food-browse';

import type { AnswerTo } from '../answers.ts';
import { createService } from '../request.ts';
import { foodCategories, recipeCategories } from '../rules/recipes/categories.ts';

const listOf = (categories: Readonly<Record<string, { name: string }>>) => {
  const service = createService();
  const records = Object.entries(categories).map(([search_name, { name }], ordering) => ({
    search_name,
    name,
    ordering,
  }));
  return service.get('/', (c): AnswerTo<typeof foodBrowseApi, 'getFoodCategories'> => c.json(records));
};

/** The categories of foods, and those of recipes. */
export const foodTagsService = listOf(foodCategories);
export const recipeTagsService = listOf(recipeCategories);
