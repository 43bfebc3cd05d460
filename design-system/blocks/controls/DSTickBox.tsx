import { StyleSheet } from 'react-native';

import { DSIcon } from '../icon/DSIcon';
import { colorPalette, DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';

const SIDE = DSGrid[24];

interface Props {
  isTicked: boolean;
  /** Without it, it only shows what is done. */
  onChange?: (isTicked: boolean) => void;
  hasFill?: boolean;
  hasOutline?: boolean;
  /** What is ticked: the text beside the box is no part of it. */
  accessibilityLabel: string;
}

export function DSTickBox({
  isTicked,
  onChange,
  hasFill = false,
  hasOutline = false,
  accessibilityLabel,
}: Props) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isTicked}
      disabled={!onChange}
      hitSlop={touchSlopOf(SIDE)}
      onPress={() => onChange?.(!isTicked)}
      style={[styles.box, hasFill && styles.filled, hasOutline && styles.outlined]}
    >
      {isTicked ? <DSIcon name="Tick" size="s" color="secondaryBrandDefault" /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderRadius: DSBorderRadius[4],
    height: SIDE,
    justifyContent: 'center',
    width: SIDE,
  },
  filled: { backgroundColor: DSColors.surfacePrimary },
  outlined: { borderColor: colorPalette.core.lightNeutral[500], borderWidth: 1 },
});
