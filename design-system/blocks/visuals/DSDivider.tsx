import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSColors, type ColorRole } from '../tokens/colors';

interface Props {
  color?: ColorRole;
  /** A small caret in the middle, which points at what stands above. */
  hasTooltip?: boolean;
}

export function DSDivider({ color = 'borderSecondary', hasTooltip = false }: Props) {
  const borderColor = DSColors[color];
  const segment = <View testID="divider-segment" style={[styles.segment, { borderColor }]} />;
  return (
    <DSRow testID="divider-container" style={styles.container}>
      {segment}
      {hasTooltip ? (
        <View testID="tooltip" style={styles.tooltip}>
          <View style={[styles.caret, { borderColor }]} />
        </View>
      ) : null}
      {segment}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'flex-end' },
  segment: { borderBottomWidth: 1, flexGrow: 1 },
  tooltip: { alignItems: 'center', height: 8, justifyContent: 'flex-end', overflow: 'hidden', width: 15 },
  // The upper corner of a square that stands on its tip.
  caret: {
    borderRadius: 2,
    borderRightWidth: 1,
    borderTopWidth: 1,
    height: 15,
    transform: [{ translateY: 10 }, { rotate: '-45deg' }],
    width: 15,
  },
});
