import {
  DSAccordion,
  DSBorderRadius,
  DSColorPalette,
  DSColors,
  DSGrid,
  DSIcon,
  DSRoundButton,
  DSRow,
  DSText,
  Touchable,
} from 'design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useMealInConfirmation } from '~/shared/in-edit/in-edit';
import { useMessage } from '~/shared/messages/use-message';
import { Score } from '~/shared/scores/Score';
import type { ImageSource } from '~/store/slices/core-loop';
import { undoQuickSwapServing, type IngredientServing } from '~/store/slices/core-loop-meal-logging';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';
import '~/translations/en/meal-confirmation';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { createIngredientEditedEvent } from '../../analytics/confirm-events';
import { PANEL_CLOSING_MS, quickSwapIngredient } from './quick-swap';

const TOAST_MS = 3500;

interface Props {
  ingredient: Ingredient;
  quickSwaps: IngredientServing[];
  imageSource?: ImageSource;
  /** Opens the search for other foods. */
  onSwap: (ingredient: Ingredient) => void;
}

/** Suggests foods that replace the ingredient with one tap. */
export function QuickSwaps({ ingredient, quickSwaps, imageSource, onSwap }: Props) {
  const { dispatch } = useMealInConfirmation();
  const { showToast } = useMessage();
  const [isOpen, setIsOpen] = useState(true);

  const track = (edit: Parameters<typeof createIngredientEditedEvent>[0]) =>
    freemiumAnalyticsService.track(createIngredientEditedEvent(edit, imageSource));

  const undo = () => {
    dispatch(undoQuickSwapServing());
    track('Undo_Quick_Swap');
  };
  const accept = async (quickSwap: IngredientServing) => {
    setIsOpen(false);
    if (!(await dispatch(quickSwapIngredient(ingredient, quickSwap)))) return;
    track('Quick_Swap');
    showToast(t('meal-confirmation-screen.quick-swaps.toast-message'), {
      actions: [{ label: t('meal-confirmation-screen.quick-swaps.undo-label'), action: undo }],
      dismissAfter: TOAST_MS,
    });
  };
  const lookForMore = () => {
    track('Quick_Swap_More_Swaps');
    onSwap(ingredient);
  };

  return (
    <DSAccordion isExpanded={isOpen} duration={PANEL_CLOSING_MS}>
      <View style={styles.pointer} />
      <View
        role="group"
        aria-label={t('meal-confirmation-screen.quick-swaps.accessibility-label', { name: ingredient.name })}
        style={styles.panel}
      >
        <DSRow style={styles.header}>
          <DSIcon name="Swap" size="s" />
          <DSText typography="p3Regular" style={styles.title}>
            {t('meal-confirmation-screen.quick-swaps.title')}
          </DSText>
          <DSRoundButton
            variant="quaternary"
            size="s"
            iconName="CloseSmall"
            accessibilityLabel={t('toast.close')}
            onPress={() => setIsOpen(false)}
          />
        </DSRow>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {quickSwaps.map((quickSwap) => (
            <Touchable
              key={quickSwap.id}
              accessibilityRole="button"
              onPress={() => accept(quickSwap)}
              style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
            >
              <DSText typography="p2Regular" numberOfLines={1} style={styles.name}>
                {quickSwap.food.name}
              </DSText>
              <Score score={quickSwap.food.score} />
            </Touchable>
          ))}
          <Touchable
            accessibilityRole="button"
            onPress={lookForMore}
            style={({ pressed }) => [styles.chip, styles.more, pressed && styles.pressed]}
          >
            <DSIcon name="Swap" size="s" />
            <DSText typography="p2Regular">
              {t('meal-confirmation-screen.quick-swaps.more-swaps-label')}
            </DSText>
          </Touchable>
        </ScrollView>
      </View>
    </DSAccordion>
  );
}

const backgroundColor = DSColorPalette.decorative.teal[200];

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderColor: DSColors.borderPrimary,
    borderRadius: DSBorderRadius[12],
    borderWidth: 1,
    flexDirection: 'row',
    gap: DSGrid[8],
    minHeight: 44,
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[8],
  },
  header: { alignItems: 'center', gap: DSGrid[8], paddingHorizontal: DSGrid[16] },
  more: { backgroundColor: DSColors.transparent, borderColor: DSColors.transparent },
  name: { maxWidth: 200 },
  panel: { backgroundColor, borderRadius: DSBorderRadius[4], gap: DSGrid[12], paddingVertical: DSGrid[12] },
  // A square turned by 45°. Its upper corner points from the panel to the ingredient.
  pointer: {
    backgroundColor,
    height: DSGrid[12],
    left: DSGrid[32],
    position: 'absolute',
    top: -DSGrid[6],
    transform: [{ rotate: '45deg' }],
    width: DSGrid[12],
  },
  pressed: { backgroundColor: DSColors.surfaceTertiary },
  strip: { gap: DSGrid[12], paddingHorizontal: DSGrid[16] },
  title: { flex: 1 },
});
