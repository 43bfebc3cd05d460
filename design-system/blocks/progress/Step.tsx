import { StyleSheet, View } from 'react-native';

import { LoopingMotion } from '../../motion/LoopingMotion';
import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import type { ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';

const PULSE_MS = 3000;
const SIDE = 36;

interface Props {
  iconName: IconName;
  iconColor: ColorRole;
  iconBackgroundColor: ColorRole;
  /** Colour of the line to the next step. */
  lineColor: string;
  isActive: boolean;
  isLast: boolean;
}

export function Step({ iconName, iconColor, iconBackgroundColor, lineColor, isActive, isLast }: Props) {
  return (
    <DSRow style={[styles.step, !isLast && styles.growing]}>
      {isActive ? <LoopingMotion motion="pulse" duration={PULSE_MS} style={styles.halo} /> : null}
      <DSIcon
        name={iconName}
        size="m"
        color={iconColor}
        backgroundColor={iconBackgroundColor}
        padding={DSGrid[8]}
      />
      {isLast ? null : <View style={[styles.line, { backgroundColor: lineColor }]} />}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  step: { alignItems: 'center' },
  growing: { flexGrow: 1 },
  halo: {
    backgroundColor: '#000',
    borderRadius: SIDE / 2,
    height: SIDE,
    left: 0,
    opacity: 0.2,
    position: 'absolute',
    width: SIDE,
  },
  line: { flexGrow: 1, height: 2, marginHorizontal: DSGrid[4] },
});
