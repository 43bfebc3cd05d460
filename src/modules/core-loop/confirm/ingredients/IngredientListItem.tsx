import { DSButton, DSColumn, DSGrid, DSIcon, DSRoundButton, DSRow, DSText } from 'design-system';
import { memo, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { IngredientImage } from '~/shared/food/IngredientImage';
import { IngredientProcessingRisk } from '~/shared/food/IngredientProcessingRisk';
import { useHasLargeText } from '~/shared/food/use-has-large-text';
import { FreemiumListItem } from '~/shared/freemium-list/FreemiumListItem';
import type { PlaceInList } from '~/shared/freemium-list/list-styles';
import type { SwipeableRowHandle } from '~/shared/freemium-list/SwipeableRow';
import { Score } from '~/shared/scores/Score';
import type { ImageSource } from '~/store/slices/core-loop';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';
import '~/translations/en/meal-confirmation';
import { t } from '~/translations/i18n';

import { createIngredientEditedEvent, createIngredientTappedEvent } from '../../analytics/confirm-events';
import { QuickSwaps } from './QuickSwaps';
import type { IngredientActions } from './use-ingredient-actions';

interface Props extends PlaceInList {
  ingredient: Ingredient;
  marginHorizontal: number;
  imageSource?: ImageSource;
  actions: IngredientActions;
}

/** A row for an ingredient of the meal that is being confirmed. */
export const IngredientListItem = memo(function IngredientListItem({
  ingredient,
  marginHorizontal,
  imageSource,
  actions,
  ...place
}: Props) {
  const { isUnmatched, quickSwaps } = ingredient;
  const row = useRef<SwipeableRowHandle>(null);
  const hasLargeText = useHasLargeText();
  const edit = (kind: 'Swap' | 'Delete', run: (ingredient: Ingredient) => void) => () => {
    freemiumAnalyticsService.track(createIngredientEditedEvent(kind, imageSource));
    row.current?.close();
    run(ingredient);
  };

  return (
    <View>
      <FreemiumListItem
        {...place}
        marginHorizontal={marginHorizontal}
        left={
          <View style={!isUnmatched && styles.top}>
            <IngredientImage imageUrl={ingredient.imageUrl} />
          </View>
        }
        middle={
          <IngredientTexts ingredient={ingredient}>
            {isUnmatched && hasLargeText ? <SwapCue /> : null}
          </IngredientTexts>
        }
        right={isUnmatched ? !hasLargeText && <SwapCue /> : <ScoreAndMore score={ingredient.score} />}
        onPress={() => (isUnmatched ? actions.swap(ingredient) : actions.editQuantity(ingredient))}
        swipeableActionsRef={row}
        onSwipeableOpen={() =>
          freemiumAnalyticsService.track(createIngredientTappedEvent('slide', imageSource))
        }
        swipeableActions={
          <DSRow style={styles.swipeActions}>
            <DSRoundButton
              variant="quaternary"
              size="l"
              iconName="Swap"
              accessibilityLabel={t('meal-confirmation-screen.swap-ingredient', { name: ingredient.name })}
              onPress={edit('Swap', actions.swap)}
            />
            <DSRoundButton
              variant="quaternary"
              size="l"
              iconName="Bin"
              accessibilityLabel={t('meal-confirmation-screen.remove-ingredient', { name: ingredient.name })}
              onPress={edit('Delete', actions.remove)}
            />
          </DSRow>
        }
      />
      {quickSwaps?.length ? (
        <View style={{ marginHorizontal }}>
          <QuickSwaps
            ingredient={ingredient}
            quickSwaps={quickSwaps}
            imageSource={imageSource}
            onSwap={actions.swap}
          />
        </View>
      ) : null}
    </View>
  );
});

const IngredientTexts = ({ ingredient, children }: { ingredient: Ingredient; children: ReactNode }) => (
  <DSColumn style={styles.texts}>
    <DSText typography="p2Regular">{ingredient.name}</DSText>
    {ingredient.portion ? (
      <DSText typography="p4Light" numberOfLines={1}>
        {ingredient.portion}
      </DSText>
    ) : null}
    {ingredient.score === undefined ? null : (
      <View style={styles.underScore}>
        <IngredientProcessingRisk upfClassification={ingredient.upfClassification} />
      </View>
    )}
    {children}
  </DSColumn>
);

const SwapCue = () => (
  <View>
    <DSButton
      variant="tertiary"
      size="s"
      accessible={false}
      shouldFitContainer={false}
      iconName="Swap"
      text={t('meal-confirmation-screen.swap')}
    />
  </View>
);

const ScoreAndMore = ({ score }: { score?: number }) => (
  <DSRow style={[styles.top, styles.scoreAndMore]}>
    <Score score={score} />
    <DSIcon name="MenuVDotsCentre" size="s" />
  </DSRow>
);

const styles = StyleSheet.create({
  scoreAndMore: { alignItems: 'center', gap: DSGrid[8], paddingTop: DSGrid[2] },
  swipeActions: { gap: DSGrid[12] },
  texts: { flex: 1, gap: DSGrid[2] },
  top: { alignSelf: 'flex-start' },
  // Lets the last line continue below the score on the right.
  underScore: { marginRight: -DSGrid[56] },
});
