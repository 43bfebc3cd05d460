import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

export interface LoopingMotionProps {
  /**
   * How the content moves:
   * - `turn`: rotates clockwise.
   * - `pass`: slides from its own width left of its place to its own width right of it.
   * - `pulse`: grows a little and shrinks again.
   * - `grow`: grows from nothing.
   * - `roll`: slides left by half its width. There is no visible jump if the second half of the content
   * repeats the first.
   */
  motion: 'turn' | 'pass' | 'pulse' | 'grow' | 'roll';
  /** Duration of one round, in milliseconds. */
  duration: number;
  /** Number of rounds. After the last one, the content stays in its final state. Default: no limit. */
  rounds?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** Repeats an animation. It stays smooth while the app is busy. */
export function LoopingMotion({
  motion,
  duration,
  rounds = -1,
  style,
  testID,
  children,
}: LoopingMotionProps) {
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
    const loop = Animated.loop(round, { iterations: rounds });
    loop.start();
    return () => loop.stop();
  }, [progress, duration, rounds]);

  const along = <Value extends string | number>(outputRange: Value[]) =>
    progress.interpolate<Value>({
      inputRange: outputRange.map((_, index) => index / (outputRange.length - 1)),
      outputRange: outputRange as number[] | string[],
    });
  const transforms = {
    turn: { rotate: along(['0deg', '360deg']) },
    pass: { translateX: along([-width, width]) },
    pulse: { scale: along([1, 1.3, 1]) },
    grow: { scale: along([0, 1]) },
    roll: { translateX: along([0, -width / 2]) },
  };
  return (
    <Animated.View
      testID={testID}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[style, { transform: [transforms[motion]] }]}
    >
      {children}
    </Animated.View>
  );
}
