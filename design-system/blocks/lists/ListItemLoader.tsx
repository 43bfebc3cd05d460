import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSGrid } from '../tokens/spacing';
import { DSRectLoader } from '../visuals/DSRectLoader';

/** Shows the shapes of a row while it is loading. */
export function ListItemLoader() {
  return (
    <DSRow style={styles.row}>
      <View style={[styles.shape, styles.image]}>
        <DSRectLoader />
      </View>
      <View style={styles.texts}>
        <View style={[styles.shape, styles.title]}>
          <DSRectLoader />
        </View>
        <View style={[styles.shape, styles.subtitle]}>
          <DSRectLoader />
        </View>
      </View>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: DSGrid[16], minHeight: 60, paddingHorizontal: DSGrid[16] },
  shape: { maxWidth: '100%', overflow: 'hidden' },
  image: { borderRadius: 28, height: DSGrid[56], width: DSGrid[56] },
  texts: { flex: 1, gap: DSGrid[8] },
  title: { borderRadius: 4, height: 14, width: 250 },
  subtitle: { borderRadius: 3, height: 14, width: 200 },
});
