import type { RailFilters } from '~/services/recipe-service/endpoints';
import { lazyScreen } from '~/shared/navigation/lazy-screen';
import type { SearchScreensGroup } from '~/shared/navigation/root-stack';
import { ModalFromBottomAnimation } from '~/shared/navigation/transitions';
import type { ImportInfo, StoredRecipe } from '~/store/slices/recipe-edit';
import type { FoodsTabContextValue } from '~/shared/search-stack/FoodsTabContext';

declare module '~/utils/navigation' {
  interface SearchRoutes {
    RecipeRailBrowse: { railName: string; railRank: number; railFilters: RailFilters; source?: string };
    RecipeBrowse: undefined;
    RecipeBrowseFilters: undefined;
    RecipeDetails: { recipeId: string; source?: string; foodsTabContextValues?: FoodsTabContextValue };
    ImportRecipe: undefined;
    ImportRecipeFromUrl: { url?: string } | undefined;
    ImportRecipeFromText: undefined;
    ImportRecipeFromImage: undefined;
    ImportRecipeFromDescription: { description?: string } | undefined;
    UpdatedCustomRecipe: {
      recipeId: string;
      /** It may be another member’s, and isn’t edited from here. */
      shouldLoadRecipeOnMount?: boolean;
      source?: string;
      weekOffset?: number;
      /** The editor has just stored it: there is nothing to go back to in between. */
      isNewlyImported?: boolean;
    };
    UpdatedCustomRecipeEdit: {
      isNewRecipe?: boolean;
      /** A stored one as the member begins to change it: it may be changed on another phone, too. */
      original?: StoredRecipe;
      importInfo?: ImportInfo;
      origin?: string;
    };
  }
}

const RecipeDetailsScreen = lazyScreen(
  async () => (await import('./details/RecipeDetailsScreen')).RecipeDetailsScreen,
);
const UpdatedCustomRecipeScreen = lazyScreen(
  async () => (await import('./details/UpdatedCustomRecipeScreen')).UpdatedCustomRecipeScreen,
);
const UpdatedCustomRecipeEditScreen = lazyScreen(
  async () => (await import('./editor/UpdatedCustomRecipeEditScreen')).UpdatedCustomRecipeEditScreen,
);
const ImportRecipeScreen = lazyScreen(
  async () => (await import('./import/ImportRecipeScreen')).ImportRecipeScreen,
);
const ImportRecipeFromUrlScreen = lazyScreen(
  async () => (await import('./import/ImportRecipeFromUrlScreen')).ImportRecipeFromUrlScreen,
);
const ImportRecipeFromTextScreen = lazyScreen(
  async () => (await import('./import/ImportRecipeFromTextScreen')).ImportRecipeFromTextScreen,
);
const ImportRecipeFromImageScreen = lazyScreen(
  async () => (await import('./import/ImportRecipeFromImageScreen')).ImportRecipeFromImageScreen,
);
const ImportRecipeFromDescriptionScreen = lazyScreen(
  async () => (await import('./import/ImportRecipeFromDescriptionScreen')).ImportRecipeFromDescriptionScreen,
);
const RecipeBrowseScreen = lazyScreen(
  async () => (await import('./browse/RecipeBrowseScreen')).RecipeBrowseScreen,
);
const RecipeBrowseFiltersScreen = lazyScreen(
  async () => (await import('./browse/RecipeBrowseFiltersScreen')).RecipeBrowseFiltersScreen,
);
const RecipeRailBrowseScreen = lazyScreen(
  async () => (await import('./browse/RecipeRailBrowseScreen')).RecipeRailBrowseScreen,
);

/** Within the search stack. */
export const recipeScreensGroup: SearchScreensGroup = (stack) => (
  <stack.Group>
    <stack.Screen name="RecipeRailBrowse" component={RecipeRailBrowseScreen} />
    <stack.Screen name="RecipeBrowse" component={RecipeBrowseScreen} />
    <stack.Screen
      name="RecipeBrowseFilters"
      component={RecipeBrowseFiltersScreen}
      options={ModalFromBottomAnimation}
    />
    <stack.Screen name="RecipeDetails" component={RecipeDetailsScreen} />
    <stack.Screen name="UpdatedCustomRecipe" component={UpdatedCustomRecipeScreen} />
    <stack.Screen name="UpdatedCustomRecipeEdit" component={UpdatedCustomRecipeEditScreen} />
    <stack.Screen name="ImportRecipe" component={ImportRecipeScreen} />
    <stack.Screen name="ImportRecipeFromUrl" component={ImportRecipeFromUrlScreen} />
    <stack.Screen name="ImportRecipeFromText" component={ImportRecipeFromTextScreen} />
    <stack.Screen name="ImportRecipeFromImage" component={ImportRecipeFromImageScreen} />
    <stack.Screen name="ImportRecipeFromDescription" component={ImportRecipeFromDescriptionScreen} />
  </stack.Group>
);
