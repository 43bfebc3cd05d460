import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { LoopingMotion } from '../../motion/LoopingMotion';
import { useTheme } from '../theme/DSThemeProvider';
import { millisecondsOf, type MotionDuration } from '../theme/duration';
import { DSIcon, type ThemedIconSize } from './DSIcon';
import type { PalettePath } from './palette-path';

interface Props {
  color?: PalettePath;
  /** Duration of one turn. */
  duration?: MotionDuration;
  size?: ThemedIconSize;
}

export const DSLoadingSpinner = memo(function DSLoadingSpinner({
  color,
  duration = 'heavy',
  size = 'S',
}: Props) {
  const { motion } = useTheme();
  return (
    <LoopingMotion
      motion="turn"
      duration={millisecondsOf(duration, motion)}
      testID="LoadingSpinner"
      style={styles.spinner}
    >
      <DSIcon name="LoadingSimple" size={size} strokeColor={color} />
    </LoopingMotion>
  );
});

const styles = StyleSheet.create({ spinner: { alignItems: 'center', justifyContent: 'center' } });
