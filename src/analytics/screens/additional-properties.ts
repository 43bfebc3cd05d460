import type { Route } from './routes';

interface Params {
  category?: { search_name: string };
  type?: string;
  planCategory?: string;
  origin?: string;
}

type ViewProperties = Record<string, string | undefined>;

/**
 * Returns the properties that are reported with a view of the screen, besides its name. Most screens have
 * none.
 */
export function getAdditionalViewScreenEventProperties({ name, params = {} }: Route): ViewProperties {
  const { category, type, planCategory, origin } = params as Params;
  switch (name) {
    case 'FoodBrowse':
      return { category: category?.search_name, entity: type };
    case 'PlanAddRecipe':
      return { plan_category: planCategory };
    case 'UpdatedCustomRecipeEdit':
      return { recipeOrigin: origin ?? 'other' };
    default:
      return {};
  }
}
