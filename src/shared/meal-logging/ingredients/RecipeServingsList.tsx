import { memo, type Ref } from 'react';
import { View } from 'react-native';

import type { PlainDish } from '~/domain/meal/dish';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { readPortions } from '~/domain/meal/portions';
import type { PlainServing } from '~/domain/meal/serving';
import { getQuantityAndUnitText } from '~/shared/food/quantity-text';
import { ServingListItemComponent } from '~/shared/food/ServingListItemComponent';
import type { SwipeableRowHandle } from '~/shared/freemium-list/SwipeableRow';

import { SwipeableIngredient } from './SwipeableIngredient';

interface RowActions {
  onServingPress: (serving: PlainServing) => void;
  onRemove: (serving: PlainServing) => void;
  onSwapServing: (serving: PlainServing) => void;
  onShowDetails: (foodId: string) => void;
}

interface Props extends RowActions, Pick<PlainDish, 'serves'> {
  /** Used to show the member what a swipe does. */
  firstRowRef?: Ref<SwipeableRowHandle>;
  servings: readonly PlainServing[];
  servesEaten?: PlainDish['serves_eaten'];
}

/** A list of the foods in a dish or a recipe, each with the amount that is eaten. */
export const RecipeServingsList = ({ firstRowRef, servings, ...row }: Props) => (
  <View>
    {servings.map((serving, index) => (
      <ServingRow
        key={serving.id}
        rowRef={index === 0 ? firstRowRef : undefined}
        serving={serving}
        {...row}
      />
    ))}
  </View>
);

interface RowProps extends Omit<Props, 'firstRowRef' | 'servings'> {
  rowRef?: Ref<SwipeableRowHandle>;
  serving: PlainServing;
}

/** Doesn't re-render when other foods change, if the callbacks stay the same. */
const ServingRow = memo(function ServingRow({
  rowRef,
  serving,
  serves,
  servesEaten,
  onServingPress,
  onRemove,
  onSwapServing,
  onShowDetails,
}: RowProps) {
  const { food, quantity, serving_size: servingSize, unit } = serving;
  return (
    <SwipeableIngredient
      ref={rowRef}
      name={food.name}
      onPress={() => onServingPress(serving)}
      onRemove={() => onRemove(serving)}
      onSwap={() => onSwapServing(serving)}
      onDetails={() => onShowDetails(food.id)}
    >
      <ServingListItemComponent
        name={food.name}
        score={food.score}
        imageUrl={photoUrls(food)}
        secondaryLabel={getQuantityAndUnitText({
          quantity,
          servingSize,
          unit,
          serves: readPortions(serves) || 1,
          servesEaten: readPortions(servesEaten),
        })}
        rhythm={0}
      />
    </SwipeableIngredient>
  );
});
