import { DSAccordion, DSBorderRadius, DSGrid, DSPressableScale, DSRow, DSText, Moving } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/rewards';
import { t } from '~/translations/i18n';

import { enter, fadeIn, STAGGER_MS } from './food-motion';
import { FoodHighlight } from './FoodHighlight';
import { FoodItemActivate } from './FoodItemActivate';
import { FoodItemImage } from './FoodItemImage';
import { getDisplayedItems, MAX_ITEMS_SHOWN, type DisplayedItem, type FoodItem } from './get-displayed-items';

interface Props {
  foodItems: readonly FoodItem[];
  rewardRating: number;
  hasCardEntered: boolean;
  /** If true, the foods of the first row light up one after the other. */
  isActivating: boolean;
}

/** Shows the foods of a reward in one row. If there are more, the last tile opens the other rows. */
export function RewardCardFoodItem({ foodItems, rewardRating, hasCardEntered, isActivating }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const { displayedItems } = getDisplayedItems(foodItems, isOpen);

  function drawContent(item: NonNullable<DisplayedItem>) {
    if (!('placeholder' in item)) return <FoodItemImage {...item} />;
    return (
      <DSPressableScale
        accessibilityLabel={t('rewards-breakdown-screen.show-all-foods')}
        style={styles.placeholder}
        onPress={() => setIsOpen(true)}
      >
        <DSText typography="p2Regular">+{item.remainingCount}</DSText>
      </DSPressableScale>
    );
  }

  function drawItem(item: DisplayedItem, place: number) {
    if (!item) return null;
    const delay = place * STAGGER_MS;
    const wasHidden = isOpen && place >= MAX_ITEMS_SHOWN - 1;
    if (wasHidden) {
      return (
        <Moving motion={fadeIn} delay={delay}>
          {drawContent(item)}
          {isActivating ? <FoodHighlight /> : null}
        </Moving>
      );
    }
    return (
      <Moving motion={enter} delay={delay} isStarted={hasCardEntered}>
        <FoodItemActivate rewardRating={rewardRating} delay={delay} isStarted={isActivating}>
          {drawContent(item)}
        </FoodItemActivate>
      </Moving>
    );
  }

  const drawRow = (first: number) => (
    <DSRow key={first} style={styles.row}>
      {displayedItems.slice(first, first + MAX_ITEMS_SHOWN).map((item, column) => (
        <View key={`${item?.id}-${column}`} style={styles.slot}>
          {drawItem(item, first + column)}
        </View>
      ))}
    </DSRow>
  );
  const furtherRows = displayedItems.flatMap((_, place) =>
    place > 0 && place % MAX_ITEMS_SHOWN === 0 ? [place] : [],
  );

  if (displayedItems.length === 0) return null;
  return (
    <View>
      {drawRow(0)}
      <DSAccordion isExpanded={isOpen}>
        <View style={styles.furtherRows}>{furtherRows.map(drawRow)}</View>
      </DSAccordion>
    </View>
  );
}

const styles = StyleSheet.create({
  furtherRows: { gap: DSGrid[4], paddingTop: DSGrid[4] },
  placeholder: {
    alignItems: 'center',
    aspectRatio: 1,
    backgroundColor: '#F5F5F5',
    borderRadius: DSBorderRadius[12],
    justifyContent: 'center',
  },
  row: { gap: DSGrid[4] },
  slot: { aspectRatio: 1, flex: 1 },
});
