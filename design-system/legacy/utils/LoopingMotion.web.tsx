import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { LoopingMotionProps } from './LoopingMotion';

export function LoopingMotion({ motion, duration, style, ...props }: LoopingMotionProps) {
  const time = { animationDuration: `${duration}ms` } as ViewStyle;
  return <View {...props} style={[style, styles.loop, styles[motion], time]} />;
}

const keyframes = (from: string, to: string) =>
  ({ animationKeyframes: { from: { transform: from }, to: { transform: to } } }) as ViewStyle;

const styles = StyleSheet.create({
  loop: { animationIterationCount: 'infinite', animationTimingFunction: 'linear' } as ViewStyle,
  turn: keyframes('rotate(0deg)', 'rotate(360deg)'),
  pass: keyframes('translateX(-100%)', 'translateX(100%)'),
});
