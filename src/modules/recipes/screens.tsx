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
      /** True if the recipe may belong to another member. The page then has no edit button. */
      shouldLoadRecipeOnMount?: boolean;
      source?: string;
      weekOffset?: number;
      /**
       * True if the editor has just saved this new recipe. Going back then skips the screen before this one.
       */
      isNewlyImported?: boolean;
    };
    UpdatedCustomRecipeEdit: {
      isNewRecipe?: boolean;
      /** The saved recipe as it was when the edit began. Used to keep changes from another phone. */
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

/** The recipe screens of the search stack. */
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
