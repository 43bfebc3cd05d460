import { StyleSheet } from 'react-native';

import { LoopingMotion } from '../../motion/LoopingMotion';
import { DSIcon, IconSizes, type IconSize } from '../icon/DSIcon';
import type { ColorRole } from '../tokens/colors';

interface Props {
  color?: ColorRole;
  size?: IconSize;
  /** Milliseconds of one turn. */
  duration?: number;
}

export function DSRotatingLoader({ color = 'textPrimary', size = 's', duration = 1000 }: Props) {
  const side = IconSizes[size];
  return (
    <LoopingMotion
      motion="turn"
      duration={duration}
      style={[styles.box, { width: side, height: side }]}
      testID="RotatingLoader"
    >
      <DSIcon name="Loading" size={size} color={color} />
    </LoopingMotion>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
