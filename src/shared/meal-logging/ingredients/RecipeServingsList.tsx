import { DSGrid } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import { StyleSheet, View } from 'react-native';

import type { PlainDish } from '~/domain/meal/dish';
import { photoUrls } from '~/domain/meal/meal-pictures';
import { readPortions } from '~/domain/meal/portions';
import type { PlainServing } from '~/domain/meal/serving';
import { getQuantityAndUnitText } from '~/shared/food/quantity-text';
import { ServingListItemComponent } from '~/shared/food/ServingListItemComponent';

import { SwipeableIngredient } from './SwipeableIngredient';

interface Props extends Pick<PlainDish, 'serves'> {
  servings: readonly PlainServing[];
  servesEaten?: PlainDish['serves_eaten'];
  onServingPress: (serving: PlainServing) => void;
  onRemove: (serving: PlainServing) => void;
  onSwapServing: (serving: PlainServing) => void;
  onShowDetails: (foodId: string) => void;
}

/** The foods of a dish or a recipe, each in the amount that is eaten of it. */
export const RecipeServingsList = ({
  servings,
  serves,
  servesEaten,
  onServingPress,
  onRemove,
  onSwapServing,
  onShowDetails,
}: Props) => (
  <View>
    {servings.map((serving) => (
      <SwipeableIngredient
        key={serving.id}
        onRemove={() => onRemove(serving)}
        onSwap={() => onSwapServing(serving)}
        onDetails={() => onShowDetails(serving.food.id)}
      >
        <Touchable accessibilityRole="button" onPress={() => onServingPress(serving)} style={styles.row}>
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
        </Touchable>
      </SwipeableIngredient>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { paddingVertical: DSGrid[8] } });
