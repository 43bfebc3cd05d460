import { DSBorderRadius, DSGrid, DSRectLoader, DSRow } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** Placeholder for a row that is loading. */
export const FoodListItemLoading = () => (
  <DSRow style={styles.row}>
    <View style={styles.picture}>
      <DSRectLoader />
    </View>
    <View style={styles.name}>
      <DSRectLoader />
    </View>
  </DSRow>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: DSGrid[16] },
  picture: { borderRadius: DSBorderRadius.full, height: DSGrid[56], overflow: 'hidden', width: DSGrid[56] },
  name: { height: DSGrid[12], overflow: 'hidden', width: '75%' },
});
