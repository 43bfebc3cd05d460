import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

export interface LoopingMotionProps {
  /** Turns clockwise on the spot, or passes from before its left edge to behind its right one. */
  motion: 'turn' | 'pass';
  /** Milliseconds of one round. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** Moves without end, however busy the app is. */
export function LoopingMotion({ motion, duration, style, testID, children }: LoopingMotionProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const [width, setWidth] = useState(0);

  useEffect(() => {
    progress.setValue(0);
    const round = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    const loop = Animated.loop(round);
    loop.start();
    return () => loop.stop();
  }, [progress, duration]);

  const along = <Value extends string | number>(from: Value, to: Value) =>
    progress.interpolate<Value>({ inputRange: [0, 1], outputRange: [from, to] as number[] | string[] });
  const transform =
    motion === 'turn' ? [{ rotate: along('0deg', '360deg') }] : [{ translateX: along(-width, width) }];
  return (
    <Animated.View
      testID={testID}
      onLayout={motion === 'pass' ? (event) => setWidth(event.nativeEvent.layout.width) : undefined}
      style={[style, { transform }]}
    >
      {children}
    </Animated.View>
  );
}
