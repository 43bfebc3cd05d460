import type { CatalogueRecipe } from './catalogue-recipes.ts';
import { findRecipes } from './recipe-search.ts';

export type PlanCategory = 'BREAKFAST' | 'LUNCH' | 'DINNER' | 'SNACKS';

/** Number of recipes in a weekly plan, by meal. Members eat leftovers on the other days. */
const IN_A_WEEK: Record<PlanCategory, number> = { BREAKFAST: 2, LUNCH: 2, DINNER: 4, SNACKS: 1 };

/** Returns recipes for a weekly plan that fit the diet. They change from week to week. */
export function fillWeek(
  diet: string | undefined,
  week: number,
): { category: PlanCategory; recipe: CatalogueRecipe }[] {
  const taken = new Set<CatalogueRecipe>();
  return Object.entries(IN_A_WEEK).flatMap(([name, count]) => {
    const category = name as PlanCategory;
    const suitable = findRecipes({ diet, meals: [category] }).filter((recipe) => !taken.has(recipe));
    const start = suitable.length === 0 ? 0 : (week * count) % suitable.length;
    const chosen = [...suitable.slice(start), ...suitable.slice(0, start)].slice(0, count);
    return chosen.map((recipe) => {
      taken.add(recipe);
      return { category, recipe };
    });
  });
}
