import mealsNoneFound from 'assets/images/food-search/meals-none-found.png';
import {
  DSButton,
  DSGrid,
  DSImage,
  DSScreen,
  DSScreenLoader,
  DSTextBlock,
  DSTopNavigation,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { DEFAULT_STUDY_COUNTRY } from '~/domain/test-programme/study';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useLazySearchRecipesQuery, type RailFilters } from '~/services/recipe-service/endpoints';
import { usePages } from '~/shared/lists/use-pages';
import { useStudyCountry } from '~/store/slices/auth-selectors';
import '~/translations/en/recipe-browse';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { RecipeGrid } from './RecipeGrid';

const PAGE_SIZE = 20;

/** All recipes of a rail of the Foods tab. */
export function RecipeRailBrowseScreen() {
  const navigation = useAppNavigation();
  const { railName, railRank, railFilters, source = 'foods-tab' } = useAppRoute<'RecipeRailBrowse'>().params;
  const { items: recipes, isLoading, error, retry, fetchNextPage } = useRecipesOfRail(railName, railFilters);
  const hasNone = Boolean(error) || (recipes.length === 0 && !isLoading);
  const rail = { railName, railRank, foodsTabSource: source === 'foods-tab' ? ('list' as const) : undefined };

  return (
    <DSScreen
      scrollDisabled
      keyboardAvoiding={false}
      horizontalPadding={false}
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation colorVariant="transparent" back={() => navigation.goBack()} title={railName} />
      }
      stickyFooter={
        hasNone ? (
          <View style={styles.foot}>
            <DSButton
              variant="primary"
              size="xl"
              text={t('recipe-browse.rail-empty-state.button-text')}
              onPress={retry}
            />
          </View>
        ) : null
      }
    >
      {hasNone ? (
        <View accessibilityRole="alert" style={styles.nothing}>
          <DSImage source={mealsNoneFound} resizeMode="contain" style={styles.picture} />
          <DSTextBlock
            size="M"
            isCentered
            title={t('recipe-browse.rail-empty-state.title')}
            body={t('recipe-browse.rail-empty-state.body')}
          />
        </View>
      ) : recipes.length === 0 ? (
        <DSScreenLoader />
      ) : (
        <RecipeGrid
          recipes={recipes}
          isLoading={isLoading}
          fetchNextPage={fetchNextPage}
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
      )}
    </DSScreen>
  );
}

function useRecipesOfRail(railName: string, railFilters: RailFilters) {
  const ownCountry = useStudyCountry() ?? DEFAULT_STUDY_COUNTRY;
  const [searchRecipes] = useLazySearchRecipesQuery();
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

const styles = StyleSheet.create({
  foot: { paddingHorizontal: DSGrid[16] },
  nothing: {
    alignItems: 'center',
    alignSelf: 'center',
    gap: DSGrid[12],
    maxWidth: 295,
    paddingTop: DSGrid[72],
  },
  picture: { height: 97, width: 144 },
});
