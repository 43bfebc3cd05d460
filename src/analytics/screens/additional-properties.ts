import type { Route } from './routes';

interface Params {
  category?: { search_name: string };
  type?: string;
  planCategory?: string;
  origin?: string;
}

type ViewProperties = Record<string, string | undefined>;

/** What the view of some screens tells beside their name. */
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
