import { DSGrid, DSListItem, DSTickBox } from 'design-system';
import type { ReactNode } from 'react';
import { useStore } from 'react-redux';
import { StyleSheet, View } from 'react-native';

import type { RootState } from '~/store/root-reducer';
import {
  selectCheckedItemsAllView,
  selectCheckedItemsByRecipeView,
  setCheckedItemAllView,
  setCheckedItemByRecipeView,
} from '~/store/slices/shopping-list';
import { useAppSelector } from '~/store/store';

import { getAmount, type ShoppingListIngredient } from './ingredients';

/** Each view of the list has its own ticks. */
const ticks = {
  all: { select: selectCheckedItemsAllView, set: setCheckedItemAllView },
  byRecipe: { select: selectCheckedItemsByRecipeView, set: setCheckedItemByRecipeView },
};

interface Tick {
  view: keyof typeof ticks;
  tickKey: string;
}

interface Props extends Tick {
  ingredient: ShoppingListIngredient;
}

/**
 * An ingredient in the shopping list. Ticking it re-renders only the tick box and the opacity, not the text
 * and the picture.
 */
export function IngredientListItem({ ingredient, ...tick }: Props) {
  const { foodName, photoUrl } = ingredient;
  const { dispatch, getState } = useStore<RootState>();
  const toggle = () => {
    const { select, set } = ticks[tick.view];
    dispatch(set({ key: tick.tickKey, checked: !select(getState())[tick.tickKey] }));
  };
  return (
    <FadedWhenTicked {...tick}>
      <DSListItem
        title={foodName}
        subtitle={getAmount(ingredient)}
        imageUrl={photoUrl}
        rightItem={<TickBox {...tick} label={foodName} onChange={toggle} />}
        onPress={toggle}
      />
    </FadedWhenTicked>
  );
}

const useIsTicked = ({ view, tickKey }: Tick) =>
  useAppSelector((state) => ticks[view].select(state)[tickKey] ?? false);

const FadedWhenTicked = ({ children, ...tick }: Tick & { children: ReactNode }) => (
  <View style={[styles.row, useIsTicked(tick) && styles.ticked]}>{children}</View>
);

const TickBox = ({ label, onChange, ...tick }: Tick & { label: string; onChange: () => void }) => (
  <DSTickBox isTicked={useIsTicked(tick)} hasFill hasOutline accessibilityLabel={label} onChange={onChange} />
);

const styles = StyleSheet.create({ row: { marginTop: DSGrid[24] }, ticked: { opacity: 0.45 } });
