import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { DSColors, type ColorRole } from '../tokens/colors';

interface Props {
  color?: ColorRole;
  /** If true, there is a small caret in the middle of the line, which points up. */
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
  // A square that is rotated by 45°. Only its upper corner is visible.
  caret: {
    borderRadius: 2,
    borderRightWidth: 1,
    borderTopWidth: 1,
    height: 15,
    transform: [{ translateY: 10 }, { rotate: '-45deg' }],
    width: 15,
  },
});
