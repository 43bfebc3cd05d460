import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { LoopingMotionProps } from './LoopingMotion';

export function LoopingMotion({ motion, duration, rounds, style, ...props }: LoopingMotionProps) {
  const time = {
    animationDuration: `${duration}ms`,
    animationFillMode: 'forwards',
    animationIterationCount: rounds ?? 'infinite',
  } as ViewStyle;
  return <View {...props} style={[style, styles.loop, styles[motion], time]} />;
}

const keyframes = (...transforms: string[]) => {
  const steps = transforms.map((transform, index) => [
    `${(100 * index) / (transforms.length - 1)}%`,
    { transform },
  ]);
  return { animationKeyframes: Object.fromEntries(steps) } as ViewStyle;
};

const styles = StyleSheet.create({
  loop: { animationTimingFunction: 'linear' } as ViewStyle,
  turn: keyframes('rotate(0deg)', 'rotate(360deg)'),
  pass: keyframes('translateX(-100%)', 'translateX(100%)'),
  pulse: keyframes('scale(1)', 'scale(1.3)', 'scale(1)'),
  grow: keyframes('scale(0)', 'scale(1)'),
  roll: keyframes('translateX(0%)', 'translateX(-50%)'),
});
