import {
  DSCardItem,
  DSColumn,
  DSGrid,
  DSQuantityAdjuster,
  DSRoundButton,
  DSRow,
  DSText,
  DSTextBlock,
  FadeIn,
} from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { lowercasePlanCategory, type PlanCategory, type PlannedRecipe } from '~/services/planning/types';
import { customRecipeDisplayName } from '~/shared/favourites/custom-recipe-display-name';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';

interface Actions {
  isEditable: boolean;
  onSelectRecipe: (recipe: PlannedRecipe) => void;
  onRemoveRecipe: (recipe: PlannedRecipe) => void;
  onUpdateRecipeQuantity: (recipe: PlannedRecipe, quantity: number) => void;
}

interface Props extends Actions {
  category: PlanCategory;
  recipes: PlannedRecipe[];
  onAddRecipe: () => void;
}

/** Lists the recipes of one meal, the last one added first. */
export function PlanningPlanSection({ category, recipes, onAddRecipe, ...actions }: Props) {
  const name = lowercasePlanCategory(category);
  return (
    <>
      <DSRow style={styles.title}>
        <DSTextBlock
          size="S"
          title={t(`planning.plan.category-title.${name}`)}
          body={t('planning.plan.recipe-count', { count: recipes.length })}
        />
        {actions.isEditable ? (
          <DSRoundButton
            variant="primary"
            size="m"
            iconName="Plus"
            accessibilityLabel={t('planning.plan.add-recipe-accessibility-label')}
            accessibilityHint={t(`planning.plan.add-recipe-accessibility-hint.${name}`)}
            onPress={onAddRecipe}
          />
        ) : null}
      </DSRow>
      {recipes.length > 0 ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.recipes}
        >
          {recipes.toReversed().map((recipe, index) => (
            <FadeIn key={recipe.planned_recipe_id ?? index} style={styles.recipe}>
              <Recipe {...actions} recipe={recipe} category={category} />
            </FadeIn>
          ))}
        </ScrollView>
      ) : null}
    </>
  );
}

function Recipe({
  recipe,
  category,
  isEditable,
  onSelectRecipe,
  onRemoveRecipe,
  onUpdateRecipeQuantity,
}: Actions & { recipe: PlannedRecipe; category: PlanCategory }) {
  const { quantity_planned: quantity = 1, isLoading } = recipe;
  const change = (change_type: 'increment' | 'decrement', number_of_servings: number) => {
    onUpdateRecipeQuantity(recipe, number_of_servings);
    analyticsService.track({
      type: 'planning_recipe_servings_changed',
      source: 'planning',
      change_type,
      plan_category: category,
      number_of_servings,
    });
  };
  const title = customRecipeDisplayName(recipe) ?? '';
  return (
    <>
      <DSCardItem
        size="small"
        variant="containerLess"
        imageUrl={photoUrls(recipe)}
        title={title}
        score={recipe.score}
        isLoading={isLoading}
        onPress={() => onSelectRecipe(recipe)}
        topRightButtonsProps={
          isEditable
            ? [
                {
                  variant: 'quaternary',
                  iconName: 'CloseSmall',
                  accessibilityLabel: `${t('planning.plan.remove-recipe-accessibility-label')}: ${title}`,
                  accessibilityHint: t(
                    `planning.plan.remove-recipe-accessibility-hint.${lowercasePlanCategory(category)}`,
                  ),
                  onPress: () => onRemoveRecipe(recipe),
                },
              ]
            : undefined
        }
      />
      {isLoading ? null : (
        <DSColumn style={styles.servings}>
          <DSText typography="p4Light" color="textSecondary">
            {t('planning.plan.servings')}
            {isEditable ? null : `: ${quantity}`}
          </DSText>
          {isEditable ? (
            <DSQuantityAdjuster
              variant="secondary"
              name={title}
              value={quantity}
              onIncrement={() => change('increment', quantity + 1)}
              onDecrement={() => (quantity > 1 ? change('decrement', quantity - 1) : onRemoveRecipe(recipe))}
            />
          ) : null}
        </DSColumn>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: -DSGrid[16], marginTop: DSGrid[20] },
  recipe: { width: 150 },
  recipes: { gap: DSGrid[16], paddingHorizontal: DSGrid[16] },
  servings: { gap: DSGrid[8], paddingTop: DSGrid[8] },
  title: { alignItems: 'center', justifyContent: 'space-between' },
});
