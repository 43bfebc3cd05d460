import { DSRectLoader } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** A placeholder for the food while the app looks up its barcode. */
export function CoreLoopBarcodeLoading() {
  return (
    <View style={styles.row} role="progressbar">
      <View style={styles.picture}>
        <DSRectLoader />
      </View>
      <View style={[styles.bar, styles.name]}>
        <DSRectLoader />
      </View>
      <View style={[styles.bar, styles.details]}>
        <DSRectLoader />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 300 },
  picture: { borderRadius: 36, height: 72, overflow: 'hidden', position: 'absolute', width: 72 },
  bar: { height: 24, left: 96, overflow: 'hidden', position: 'absolute' },
  name: { borderRadius: 4, maxWidth: 210, right: 0, top: 8 },
  details: { borderRadius: 3, top: 36, width: 150 },
});
