import type { Ref } from 'react';
import { View } from 'react-native';

import type { PlainDish } from '~/domain/meal/dish';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { readPortions } from '~/domain/meal/portions';
import type { PlainServing } from '~/domain/meal/serving';
import { getQuantityAndUnitText } from '~/shared/food/quantity-text';
import { ServingListItemComponent } from '~/shared/food/ServingListItemComponent';
import type { SwipeableRowHandle } from '~/shared/freemium-list/SwipeableRow';

import { SwipeableIngredient } from './SwipeableIngredient';

interface Props extends Pick<PlainDish, 'serves'> {
  /** For the hint at what a swipe does. */
  firstRowRef?: Ref<SwipeableRowHandle>;
  servings: readonly PlainServing[];
  servesEaten?: PlainDish['serves_eaten'];
  onServingPress: (serving: PlainServing) => void;
  onRemove: (serving: PlainServing) => void;
  onSwapServing: (serving: PlainServing) => void;
  onShowDetails: (foodId: string) => void;
}

/** The foods of a dish or a recipe, each in the amount that is eaten of it. */
export const RecipeServingsList = ({
  firstRowRef,
  servings,
  serves,
  servesEaten,
  onServingPress,
  onRemove,
  onSwapServing,
  onShowDetails,
}: Props) => (
  <View>
    {servings.map((serving, index) => (
      <SwipeableIngredient
        key={serving.id}
        ref={index === 0 ? firstRowRef : undefined}
        onPress={() => onServingPress(serving)}
        onRemove={() => onRemove(serving)}
        onSwap={() => onSwapServing(serving)}
        onDetails={() => onShowDetails(serving.food.id)}
      >
        <ServingListItemComponent
          name={serving.food.name}
          score={serving.food.score}
          imageUrl={photoUrls(serving.food)}
          secondaryLabel={getQuantityAndUnitText({
            quantity: serving.quantity,
            servingSize: serving.serving_size,
            unit: serving.unit,
            serves: readPortions(serves) || 1,
            servesEaten: readPortions(servesEaten),
          })}
          rhythm={0}
        />
      </SwipeableIngredient>
    ))}
  </View>
);
