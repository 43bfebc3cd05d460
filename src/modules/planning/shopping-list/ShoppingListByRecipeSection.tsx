import { DSGrid, DSQuantityAdjuster, DSRow, DSText, VerticalFlatList } from 'design-system';
import { useMemo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { Plan, PlannedRecipe } from '~/services/planning/types';
import { customRecipeDisplayName } from '~/shared/favourites/custom-recipe-display-name';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

import { IngredientListItem } from './IngredientListItem';
import { groupIngredients } from './ingredients';
import { listStyles } from './list-styles';

interface Actions {
  isEditable: boolean;
  onUpdateRecipeQuantity: (recipe: PlannedRecipe, quantity: number) => void;
  onRemoveRecipe: (recipe: PlannedRecipe) => void;
}

interface Props extends Actions {
  targetPlan: Plan;
  footer: ReactElement;
}

/** Lists the ingredients of each recipe separately. */
export const ShoppingListByRecipeSection = ({ targetPlan, footer, ...actions }: Props) => (
  <VerticalFlatList
    data={targetPlan.planned_recipes.filter(({ isLoading }) => !isLoading)}
    extraData={actions.isEditable}
    keyExtractor={(recipe) => recipe.planned_recipe_id ?? recipe.recipe_id}
    renderItem={({ item }) => <RecipeCard {...actions} recipe={item} planId={targetPlan.id} />}
    gap={DSGrid[8]}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={listStyles.content}
    testID="shopping-list-recipe-view"
    ListFooterComponent={footer}
  />
);

function RecipeCard({
  recipe,
  planId,
  isEditable,
  onUpdateRecipeQuantity,
  onRemoveRecipe,
}: Actions & { recipe: PlannedRecipe; planId: string }) {
  const { quantity_planned: quantity = 1 } = recipe;
  const ingredients = useMemo(() => groupIngredients(planId, [recipe]), [planId, recipe]);
  const change = (change_type: 'increment' | 'decrement', number_of_servings: number) => {
    onUpdateRecipeQuantity(recipe, number_of_servings);
    analyticsService.track({
      type: 'planning_recipe_servings_changed',
      source: 'shopping_list',
      change_type,
      plan_category: recipe.category,
      number_of_servings,
    });
  };
  return (
    <View style={listStyles.card}>
      <View style={styles.title}>
        <DSText typography="p1Regular" accessibilityRole="header">
          {customRecipeDisplayName(recipe)}
        </DSText>
        <DSRow style={styles.servings}>
          <DSText typography="p3Light" color="textSecondary">
            {t('planning.plan.servings')}
            {isEditable ? null : `: ${quantity}`}
          </DSText>
          {isEditable ? (
            <View style={styles.adjuster}>
              <DSQuantityAdjuster
                variant="secondary"
                name={customRecipeDisplayName(recipe)}
                value={quantity}
                onIncrement={() => change('increment', quantity + 1)}
                onDecrement={() =>
                  quantity > 1 ? change('decrement', quantity - 1) : onRemoveRecipe(recipe)
                }
              />
            </View>
          ) : null}
        </DSRow>
      </View>
      {ingredients.map((ingredient) => (
        <IngredientListItem
          key={ingredient.key}
          ingredient={ingredient}
          view="byRecipe"
          tickKey={ingredient.key + recipe.recipe_id}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  adjuster: { width: 128 },
  servings: { alignItems: 'center', justifyContent: 'space-between', minHeight: DSGrid[40] },
  title: { gap: DSGrid[8], paddingBottom: DSGrid[8], paddingHorizontal: DSGrid[16] },
});
