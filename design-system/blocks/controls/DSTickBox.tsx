import { StyleSheet } from 'react-native';

import { DSIcon } from '../icon/DSIcon';
import { colorPalette, DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';

const SIDE = DSGrid[24];

interface Props {
  isTicked: boolean;
  /** If missing, the box can't be changed. */
  onChange?: (isTicked: boolean) => void;
  hasFill?: boolean;
  hasOutline?: boolean;
  /** Name of what is ticked. Needed because the text beside the box isn't part of this control. */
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
