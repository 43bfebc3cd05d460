import { DSColumn, DSGrid, DSRectLoader, DSRow } from 'design-system';
import { StyleSheet, View } from 'react-native';

const Bar = ({ width }: { width: `${number}%` }) => (
  <View style={[styles.bar, { width }]}>
    <DSRectLoader />
  </View>
);

/** A placeholder while posts are loading. */
export const CommunityPostContentLoader = () => (
  <DSColumn style={styles.box}>
    <DSRow style={styles.head}>
      <View style={styles.circle}>
        <DSRectLoader />
      </View>
      <Bar width="40%" />
    </DSRow>
    <Bar width="100%" />
    <Bar width="100%" />
    <Bar width="75%" />
  </DSColumn>
);

const styles = StyleSheet.create({
  bar: { borderRadius: 4, height: 14, overflow: 'hidden' },
  box: { gap: 10, height: 100 + 2 * DSGrid[16], padding: DSGrid[16] },
  circle: { borderRadius: 14, height: 28, overflow: 'hidden', width: 28 },
  head: { alignItems: 'center', gap: 4, marginBottom: -2 },
});
