import { DSColors, DSIcon, DSRoundButton, FadeIn } from 'design-system';
import { GenericFoodListItem } from 'design-system/blocks/lists/GenericFoodListItem';
import { StyleSheet, View } from 'react-native';

import type { TextServing } from '~/domain/meal/dish';
import { getDescriptor } from '~/domain/texts/descriptor';
import { getQuantityAndUnitTextUnmatchedIngredient } from '~/shared/food/quantity-text';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';

import { SwipeableItem } from './SwipeableItem';

interface Props {
  textServings: readonly TextServing[];
  onReplaceItem: (line: TextServing) => void;
  onRemoveItem: (line: TextServing) => void;
}

/** A list of the ingredient lines in a dish or a recipe that match no food yet. */
export const TextServingsList = ({ textServings, onReplaceItem, onRemoveItem }: Props) => (
  <View>
    {textServings.map((line, index) => (
      <FadeIn key={line.id} delayType="screen-item" mountOrder={index + 1}>
        <RecipeTextServingItem
          primaryLabel={`${line.food_name || line.original_text}*`}
          secondaryLabel={getDescriptor([
            getQuantityAndUnitTextUnmatchedIngredient(
              line.serving_weight_in_grams,
              line.serving_unit_quantity,
              line.serving_unit,
            ),
            t('recipe-details.text-serving-secondary-label'),
          ])}
          onSelect={() => onReplaceItem(line)}
          onRemove={() => onRemoveItem(line)}
        />
      </FadeIn>
    ))}
  </View>
);

interface ItemProps {
  primaryLabel: string;
  secondaryLabel: string;
  onSelect: () => void;
  onRemove: () => void;
}

const RecipeTextServingItem = ({ primaryLabel, secondaryLabel, onSelect, onRemove }: ItemProps) => (
  <SwipeableItem
    name={primaryLabel}
    onPress={onSelect}
    actions={[{ icon: 'Bin', text: t('recipe-details.ingredient-delete-action'), onPress: onRemove }]}
  >
    <GenericFoodListItem
      showPrimaryLabel
      primaryLabel={primaryLabel}
      secondaryLabel={secondaryLabel}
      imageView={
        <View style={styles.placeholder}>
          <DSIcon name="NoResults" size="m" color="borderTertiary" />
        </View>
      }
      rightView={
        <View style={styles.swap}>
          <DSRoundButton accessible={false} variant="primary" size="m" iconName="Swap" />
        </View>
      }
    />
  </SwipeableItem>
);

const styles = StyleSheet.create({
  placeholder: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    height: '100%',
    justifyContent: 'center',
    width: '100%',
  },
  // Leaves presses to the row.
  swap: { pointerEvents: 'none' },
});
