import { DSColors, DSGrid, DSIcon, DSText, Touchable, VerticalFlatList } from 'design-system';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { KivActionSheet, type ActionSheetHandle } from '~/shared/dialogs/KivActionSheet';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';

import type { BacteriaDisplayItem } from './bacteria-history';
import { BacteriaAbundanceListItem } from './BacteriaAbundanceListItem';
import { sortBacteria, getDefaultSorting, type Sorting } from './sorting';

const texts = 'results-playback.microbiome-report.bacteria-insights.your-bacteria.sorting';
const MECHANISMS = ['Quantity', 'Alphabetical'] as const;

interface Props {
  bacteria: BacteriaDisplayItem[];
  bacteriaType: 'good' | 'bad';
}

/** A sortable list of the member's "good" or "bad" bacteria. */
export function BacteriaAbundanceList({ bacteria, bacteriaType }: Props) {
  const { items, sorting, sort } = useSortedBacteria(bacteria);
  const sheet = useRef<ActionSheetHandle>(null);
  const renderItem = useCallback(
    ({ item }: { item: BacteriaDisplayItem }) => (
      <BacteriaAbundanceListItem item={item} bacteriaType={bacteriaType} />
    ),
    [bacteriaType],
  );

  return (
    <View style={styles.list}>
      <View style={styles.sorting}>
        <Touchable accessibilityRole="button" hitSlop={touchSlop} onPress={() => sheet.current?.show()}>
          <DSText typography="p2Light">{t(`${texts}.order`, { mechanism: sorting.mechanism })}</DSText>
        </Touchable>
        <Touchable
          accessibilityRole="button"
          hitSlop={touchSlop}
          onPress={() => sort({ ...sorting, order: sorting.order === 'asc' ? 'desc' : 'asc' })}
          style={styles.order}
        >
          <DSText typography="p2Light">
            {sorting.mechanism === 'Quantity'
              ? t(`${texts}.quantity.${sorting.order}`)
              : t(`${texts}.alphabetical.${sorting.order}`)}
          </DSText>
          <DSIcon name="Sort" size="xs" />
        </Touchable>
      </View>
      <VerticalFlatList
        // Scrolls back to the top when the order changes.
        key={`${sorting.mechanism} ${sorting.order}`}
        data={items}
        gap={DSGrid[8]}
        keyExtractor={keyOf}
        renderItem={renderItem}
        contentContainerStyle={styles.content}
      />
      <KivActionSheet
        ref={sheet}
        title={t(`${texts}.order-by`)}
        options={[...MECHANISMS, 'Cancel']}
        cancelButtonIndex={MECHANISMS.length}
        tintColor={DSColors.textPrimary}
        onPress={(index) => {
          const mechanism = MECHANISMS[index];
          if (mechanism && mechanism !== sorting.mechanism) sort(getDefaultSorting(mechanism));
        }}
      />
    </View>
  );
}

const keyOf = ({ sgb_name }: BacteriaDisplayItem) => sgb_name;

/**
 * Sorts the list as it is shown now. Bacteria that are equal in the new order keep the order that they had.
 */
function useSortedBacteria(bacteria: BacteriaDisplayItem[]) {
  const show = (source: BacteriaDisplayItem[], sorting: Sorting) => ({
    bacteria,
    sorting,
    items: sortBacteria(source, sorting),
  });
  const [shown, setShown] = useState(() => show(bacteria, getDefaultSorting('Quantity')));
  if (shown.bacteria !== bacteria) setShown(show(bacteria, shown.sorting));

  const sort = (sorting: Sorting) => {
    setShown(show(shown.items, sorting));
    analyticsService.track({
      type: 'retest_results_bacteria_sorting_changed',
      sortingMechanism: sorting.mechanism,
      sortingOrder: sorting.order,
    });
  };
  return { ...shown, sort };
}

const touchSlop = { top: 12, bottom: 12, left: DSGrid[16], right: DSGrid[16] };

const styles = StyleSheet.create({
  list: { backgroundColor: DSColors.surfaceSecondary, flex: 1, paddingTop: DSGrid[24] },
  sorting: {
    borderBottomColor: DSColors.surfaceTertiary,
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingBottom: DSGrid[16],
    paddingHorizontal: DSGrid[16],
  },
  order: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8] },
  content: { padding: DSGrid[8], paddingBottom: DSGrid[64] },
});
