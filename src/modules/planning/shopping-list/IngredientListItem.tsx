import { DSListItem, DSTickBox } from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { getAmount, type ShoppingListIngredient } from './ingredients';

interface Props {
  ingredient: ShoppingListIngredient;
  checked: boolean;
  handleCheckChange: (checked: boolean) => void;
}

export const IngredientListItem = memo(function IngredientListItem({
  ingredient,
  checked,
  handleCheckChange,
}: Props) {
  const { foodName, photoUrl } = ingredient;
  return (
    <View style={checked && styles.checked}>
      <DSListItem
        title={foodName}
        subtitle={getAmount(ingredient)}
        imageUrl={photoUrl}
        rightItem={
          <DSTickBox
            isTicked={checked}
            hasFill
            hasOutline
            accessibilityLabel={foodName}
            onChange={handleCheckChange}
          />
        }
        onPress={() => handleCheckChange(!checked)}
      />
    </View>
  );
});

const styles = StyleSheet.create({ checked: { opacity: 0.45 } });
