import { DSGrid, DSIcon, DSImage, FadeIn } from 'design-system';
import { GenericFoodListItem } from 'design-system/blocks/lists/GenericFoodListItem';
import { Touchable } from 'design-system/base/Touchable';
import { memo, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { PlainDish } from '~/domain/meal/dish';
import { readPortions } from '~/domain/meal/portions';
import type { SwipeableRowHandle } from '~/shared/freemium-list/SwipeableRow';
import { RecipeServingsList } from '~/shared/meal-logging/ingredients/RecipeServingsList';
import { SwipeableIngredient } from '~/shared/meal-logging/ingredients/SwipeableIngredient';
import { TextServingsList } from '~/shared/meal-logging/ingredients/TextServingsList';
import { usePhotoSource } from '~/shared/photo-sources/use-photo-source';
import { eatenOf } from '~/shared/quantity-sheet/default-measurement';
import '~/translations/en/add-meal';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

import type { OnAddItemIntended } from './ComposableDishList';
import { useDishActions } from './use-dish-actions';

interface Props {
  firstRowRef?: Ref<SwipeableRowHandle>;
  dish: PlainDish;
  onAddItemIntended: OnAddItemIntended;
}

/**
 * Shows a dish: first the ingredients that match no food, then its foods. Recipes hide their foods until the
 * member expands them.
 */
export const DishListItem = memo(function DishListItem({ firstRowRef, dish, onAddItemIntended }: Props) {
  const actions = useDishActions(dish, onAddItemIntended);
  const [isExpanded, setIsExpanded] = useState(false);
  const isRecipe = Boolean(dish.created_from_recipe_id);
  return (
    <View>
      {dish.unmatched_servings?.length ? (
        <TextServingsList
          textServings={dish.unmatched_servings.map((line) => {
            const { serving_unit_quantity: quantity } = line;
            return { ...line, serving_unit_quantity: quantity && eatenOf(quantity, dish) };
          })}
          onReplaceItem={actions.swapLine}
          onRemoveItem={actions.removeLine}
        />
      ) : null}
      {isRecipe ? (
        <RecipeDishItem
          dish={dish}
          isExpanded={isExpanded}
          onPress={actions.editDish}
          onRemove={actions.removeDish}
          onToggle={() => setIsExpanded(!isExpanded)}
        />
      ) : null}
      {!isRecipe || isExpanded ? (
        <FadeIn style={isRecipe && styles.indented}>
          <RecipeServingsList
            firstRowRef={firstRowRef}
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
  onRemove: () => void;
  onToggle: () => void;
}

function RecipeDishItem({ dish, isExpanded, onPress, onRemove, onToggle }: RecipeProps) {
  const photo = usePhotoSource(dish);
  return (
    <SwipeableIngredient
      name={dish.name ?? ''}
      onPress={onPress}
      onRemove={onRemove}
      accessory={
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
      }
    >
      <GenericFoodListItem
        showPrimaryLabel
        primaryLabel={dish.name}
        secondaryLabel={t('journal-meal-item-quantity-modal.servings', {
          count: readPortions(dish.serves_eaten),
        })}
        imageView={photo ? <DSImage source={photo} style={StyleSheet.absoluteFill} /> : undefined}
      />
    </SwipeableIngredient>
  );
}

const styles = StyleSheet.create({
  indented: { paddingLeft: DSGrid[16] },
  turned: { transform: [{ rotate: '180deg' }] },
});
