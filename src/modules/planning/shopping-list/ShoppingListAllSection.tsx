import { DSBorderRadius, DSColors, DSGrid, DSText, VerticalFlatList } from 'design-system';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { IngredientListItem } from './IngredientListItem';
import type { ShoppingListIngredient } from './ingredients';
import { listStyles } from './list-styles';

interface Props {
  ingredients: ShoppingListIngredient[];
  footer: ReactElement;
}

/** Lists the ingredients of all recipes together. */
export const ShoppingListAllSection = ({ ingredients, footer }: Props) => (
  <VerticalFlatList
    data={ingredients}
    keyExtractor={({ key }) => key}
    renderItem={({ item }) => (
      <View style={styles.row}>
        <IngredientListItem ingredient={item} view="all" tickKey={item.key} />
      </View>
    )}
    gap={0}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={listStyles.content}
    ListHeaderComponent={
      <View style={styles.top}>
        <DSText typography="p3Light" color="textSecondary">
          {`${ingredients.length} items`}
        </DSText>
      </View>
    }
    ListFooterComponent={
      <>
        <View style={styles.bottom} />
        {footer}
      </>
    }
  />
);

// The list renders only the visible rows, so a card can't contain them all. Each row draws its part of the
// card.
const styles = StyleSheet.create({
  bottom: {
    backgroundColor: DSColors.surfacePrimary,
    borderBottomLeftRadius: DSBorderRadius[16],
    borderBottomRightRadius: DSBorderRadius[16],
    height: DSGrid[16],
  },
  row: { backgroundColor: DSColors.surfacePrimary },
  top: {
    backgroundColor: DSColors.surfacePrimary,
    borderTopLeftRadius: DSBorderRadius[16],
    borderTopRightRadius: DSBorderRadius[16],
    padding: DSGrid[16],
    paddingBottom: DSGrid[8],
  },
});
