import { DSRectLoader } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { COMPANION_RAIL_ITEM_GAP } from '~/shared/companion/layout';

interface Props {
  itemHeight: number;
  itemWidth: number;
  numberOfItems: number;
}

/** Placeholders for the items of a rail while they load. */
export const CompanionRailContentLoading = ({ itemHeight, itemWidth, numberOfItems }: Props) => (
  <View style={styles.row}>
    {Array.from({ length: numberOfItems }, (_, place) => (
      <View key={place} style={{ height: itemHeight, width: itemWidth }}>
        <DSRectLoader />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: COMPANION_RAIL_ITEM_GAP, overflow: 'hidden' },
});
