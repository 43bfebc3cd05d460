import { DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { DEFAULT_STUDY_COUNTRY } from '~/domain/test-programme/study';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useLazySearchRecipesQuery, type RailFilters } from '~/services/recipe-service/endpoints';
import { Loaded } from '~/shared/lists/Loaded';
import { LoadFailure } from '~/shared/lists/LoadFailure';
import { usePages } from '~/shared/lists/use-pages';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/recipe-browse';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { RecipeGrid } from './RecipeGrid';

const PAGE_SIZE = 20;

/** Shows all recipes of one rail of the Foods tab. */
export function RecipeRailBrowseScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'RecipeRailBrowse'>();
  const { railName, railRank, source = 'foods-tab' } = params;
  const pages = useRecipesOfRail(params);
  const rail = { railName, railRank, foodsTabSource: source === 'foods-tab' ? ('list' as const) : undefined };

  const failure = {
    title: t('recipe-browse.rail-empty-state.title'),
    body: t('recipe-browse.rail-empty-state.body'),
    button: { text: t('recipe-browse.rail-empty-state.button-text') },
  };

  return (
    <DSScreen
      scrollDisabled
      keyboardAvoiding={false}
      horizontalPadding={false}
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation colorVariant="transparent" back={() => navigation.goBack()} title={railName} />
      }
    >
      <Loaded query={pages} failure={failure}>
        {(recipes) =>
          recipes.length === 0 ? (
            <View style={styles.nothing}>
              <LoadFailure {...failure} onTryAgain={pages.refetch} />
            </View>
          ) : (
            <RecipeGrid
              recipes={recipes}
              pages={pages}
              rail={rail}
              source={source}
              onOpened={({ id: recipeId }, recipeRank) =>
                analyticsService.track({
                  type: 'foods_tab_recipe_tapped',
                  sourceOrigin: source,
                  ...rail,
                  recipeId,
                  recipeRank,
                })
              }
            />
          )
        }
      </Loaded>
    </DSScreen>
  );
}

function useRecipesOfRail(params: { railName: string; railFilters: RailFilters }) {
  const { railName, railFilters } = params;
  const ownCountry = useStudyCountry() ?? DEFAULT_STUDY_COUNTRY;
  const [searchRecipes] = useLazySearchRecipesQuery({ selectFromResult: () => ({}) });
  return usePages({
    search: JSON.stringify(railFilters),
    async fetchPage(page) {
      const request = { page, size: PAGE_SIZE, ...searchOf(railFilters, ownCountry) };
      const { recipes: items } = await searchRecipes(request).unwrap();
      return { items, isLast: items.length < PAGE_SIZE };
    },
    onFailure: sentryService.reportAs({
      title: 'Foods Error',
      message: `Error fetching recipes for Rail ${railName}`,
      extra: params,
    }),
  });
}

const searchOf = (rail: RailFilters, ownCountry: string) => ({
  country: rail.country ?? ownCountry,
  searchTerm: rail.search_term,
  filter: {
    foodPreference: rail.diet_category,
    maximumTime: rail.recipe_total_time_maximum,
    mealCategories: rail.meal_tag,
    nutritionTags: rail.recipe_nutrition,
    plantPowered: rail.plant_powered,
    recipeCreator: rail.recipe_creator,
    recipeTags: rail.recipe_tags,
  },
});

const styles = StyleSheet.create({ nothing: { flex: 1, justifyContent: 'center', padding: DSGrid[16] } });
