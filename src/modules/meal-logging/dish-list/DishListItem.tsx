import { DSGrid, DSIcon, DSImage, DSRow, FadeIn } from 'design-system';
import { GenericFoodListItem } from 'design-system/blocks/lists/GenericFoodListItem';
import { Touchable } from 'design-system/base/Touchable';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PlainDish } from '~/domain/meal/dish';
import { readPortions } from '~/domain/meal/portions';
import { RecipeServingsList } from '~/shared/meal-logging/ingredients/RecipeServingsList';
import { SwipeableIngredient } from '~/shared/meal-logging/ingredients/SwipeableIngredient';
import { TextServingsList } from '~/shared/meal-logging/ingredients/TextServingsList';
import { usePhotoSource } from '~/shared/photo-sources/use-photo-source';
import { t } from '~/translations/i18n';

import type { OnAddItemIntended } from './ComposableDishList';
import { useDishActions } from './use-dish-actions';

interface Props {
  dish: PlainDish;
  onAddItemIntended: OnAddItemIntended;
}

/** A dish: its lines without a food, then its foods, which a recipe shows only when asked. */
export const DishListItem = memo(function DishListItem({ dish, onAddItemIntended }: Props) {
  const actions = useDishActions(dish, onAddItemIntended);
  const [isExpanded, setIsExpanded] = useState(false);
  const isRecipe = Boolean(dish.created_from_recipe_id);
  return (
    <View>
      {dish.unmatched_servings?.length ? (
        <TextServingsList
          textServings={dish.unmatched_servings}
          onReplaceItem={actions.swapLine}
          onRemoveItem={actions.removeLine}
        />
      ) : null}
      {isRecipe ? (
        <SwipeableIngredient onRemove={actions.removeDish}>
          <RecipeDishItem
            dish={dish}
            isExpanded={isExpanded}
            onPress={actions.editDish}
            onToggle={() => setIsExpanded(!isExpanded)}
          />
        </SwipeableIngredient>
      ) : null}
      {!isRecipe || isExpanded ? (
        <FadeIn style={isRecipe && styles.indented}>
          <RecipeServingsList
            servings={dish.servings}
            serves={dish.serves}
            servesEaten={dish.serves_eaten}
            onServingPress={actions.editServing}
            onRemove={actions.removeServing}
            onSwapServing={actions.swapServing}
            onShowDetails={actions.showDetails}
          />
        </FadeIn>
      ) : null}
    </View>
  );
});

interface RecipeProps {
  dish: PlainDish;
  isExpanded: boolean;
  onPress: () => void;
  onToggle: () => void;
}

function RecipeDishItem({ dish, isExpanded, onPress, onToggle }: RecipeProps) {
  const photo = usePhotoSource(dish);
  return (
    <DSRow style={styles.recipe}>
      <Touchable accessibilityRole="button" onPress={onPress} style={styles.recipeRow}>
        <GenericFoodListItem
          showPrimaryLabel
          primaryLabel={dish.name}
          secondaryLabel={t('journal-meal-item-quantity-modal.servings', {
            count: readPortions(dish.serves_eaten),
          })}
          imageView={photo ? <DSImage source={photo} style={StyleSheet.absoluteFill} /> : undefined}
        />
      </Touchable>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t('add-meal-screen.expand-recipe', { name: dish.name })}
        aria-expanded={isExpanded}
        hitSlop={DSGrid[16]}
        onPress={onToggle}
        style={isExpanded && styles.turned}
      >
        <DSIcon name="ArrowDownSmallCentreAligned" size="xs" />
      </Touchable>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  indented: { paddingLeft: DSGrid[16] },
  recipe: { alignItems: 'center', paddingRight: DSGrid[16] },
  recipeRow: { flex: 1, paddingVertical: DSGrid[8] },
  turned: { transform: [{ rotate: '180deg' }] },
});
