import {
  DSBorderRadius,
  DSCardItem,
  DSColors,
  DSGrid,
  DSHeader,
  DSRoundButton,
  DSText,
  Touchable,
} from 'design-system';
import { ScrollView, StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { getRecipeTotalTime } from '~/domain/meal/recipe';
import { useListAllCustomRecipesQuery } from '~/services/monolith/custom-recipes';
import type { PlanCategory } from '~/services/planning/types';
import type { ServerRecipe } from '~/services/recipe-controller/types';
import { useChangeFavouriteRecipes } from '~/shared/favourites/use-favourite-recipes';
import { Loaded } from '~/shared/lists/Loaded';
import { usePlanning } from '~/shared/planning/use-planning';
import { useRemoveRecipesFromPlan } from '~/shared/planning/use-remove-from-plan';
import { useSearchRecipesWithFilter } from '~/shared/recipes/use-search-recipes';
import type { RecipeFilter } from '~/store/slices/browse';
import { setRecipe } from '~/store/slices/recipe';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { PlanningBrowseRecipesRailCard } from './PlanningBrowseRecipesRailCard';

interface Props {
  planCategory: PlanCategory;
  weekOffset: number;
  filter: RecipeFilter;
  onSeeMoreSelected: () => void;
}

const byTime = (one: ServerRecipe, other: ServerRecipe) =>
  (getRecipeTotalTime(one) ?? Infinity) - (getRecipeTotalTime(other) ?? Infinity) || 0;

/** Suggests recipes for a meal, the quickest first. */
export function PlanningBrowseRecipesRail({ planCategory, weekOffset, filter, onSeeMoreSelected }: Props) {
  const suggestions = useSearchRecipesWithFilter({ filter, pageSize: 20, debounceTime: 0 });
  const { currentPlan, addRecipeToPlan } = usePlanning({ weekOffset });
  // Needed to find copies of a recipe in the plan, even if they are no longer favourites.
  const { data: customRecipes } = useListAllCustomRecipesQuery();
  const { favourite } = useChangeFavouriteRecipes({ source: 'existing' });
  const { onRemoveFromPlan } = useRemoveRecipesFromPlan({
    source: 'foods-tab',
    component: 'recipe_card',
    weekOffset,
  });
  const open = useOpenRecipe(planCategory, weekOffset);

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <DSHeader
          header={t('planning.add-recipe.browse-rail-title.recommended')}
          rightItemProps={{ type: 'icon', iconName: 'ArrowRightSmallCentreAligned' }}
          onPress={onSeeMoreSelected}
        />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.recipes}
      >
        <Loaded
          query={suggestions}
          isPart
          placeholder={[0, 1, 2].map((place) => (
            <DSCardItem key={place} size="small" variant="containerLess" isLoading />
          ))}
        >
          {(recipes) =>
            [...recipes]
              .sort(byTime)
              .map((recipe) => (
                <PlanningBrowseRecipesRailCard
                  key={recipe.id}
                  recipe={recipe}
                  planCategory={planCategory}
                  currentPlan={currentPlan}
                  customRecipes={customRecipes}
                  addRecipeToPlan={addRecipeToPlan}
                  onFavourite={() => favourite({ recipe })}
                  onRemoveFromPlan={() => onRemoveFromPlan(recipe.id)}
                  onPress={() => open(recipe)}
                />
              ))
          }
        </Loaded>
        <Touchable
          accessibilityRole="button"
          accessibilityHint={t('planning.add-recipe.browse.view-more-accessibility-hint')}
          onPress={onSeeMoreSelected}
          style={styles.more}
        >
          <DSRoundButton
            variant="quinary"
            size="m"
            iconName="ArrowRightSmallCentreAligned"
            accessible={false}
            onPress={onSeeMoreSelected}
          />
          <DSText typography="p3Regular" color="textSecondary">
            {t('planning.add-recipe.browse.view-more')}
          </DSText>
        </Touchable>
      </ScrollView>
    </View>
  );
}

function useOpenRecipe(planCategoryToAddTo: PlanCategory, weekOffsetToAddTo: number) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  return (recipe: ServerRecipe) => {
    // The recipe's screen shows this data until the full recipe has loaded.
    dispatch(setRecipe({ ...recipe, servings: [], tags: [], number_of_servings: 1 }));
    analyticsService.track({
      type: 'planning_add_recipe_option_selected',
      option: 'rail-recipe',
      plan_category: planCategoryToAddTo,
    });
    navigation.push('SearchStack', {
      screen: 'RecipeDetails',
      params: { recipeId: recipe.id, source: 'browse' },
      flow: 'meal-planning',
      source: 'planning',
      planInfo: { addRecipeOption: 'browse', planCategoryToAddTo, weekOffsetToAddTo },
    });
  };
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    paddingVertical: DSGrid[16],
  },
  header: { paddingHorizontal: DSGrid[16] },
  list: { marginTop: DSGrid[12] },
  more: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'center', width: 150 },
  recipes: { gap: DSGrid[16], paddingHorizontal: DSGrid[16] },
});
