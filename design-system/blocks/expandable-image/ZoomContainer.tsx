import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

const LARGEST_SCALE = 5;

interface Size {
  width: number;
  height: number;
}

interface Props {
  contentSize: Size;
  windowSize: Size;
  children: ReactNode;
}

/** Lets the member zoom the content with two fingers, and move it with one. */
export function ZoomContainer({ contentSize, windowSize, children }: Props) {
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);

  // Moves the content, at most until its edge reaches the edge of the window.
  const moveTo = (toX: number, toY: number) => {
    'worklet';
    const farthestX = Math.max(0, (contentSize.width * scale.value - windowSize.width) / 2);
    const farthestY = Math.max(0, (contentSize.height * scale.value - windowSize.height) / 2);
    x.value = Math.min(farthestX, Math.max(-farthestX, toX));
    y.value = Math.min(farthestY, Math.max(-farthestY, toY));
  };

  const pinch = Gesture.Pinch().onChange(({ scaleChange, focalX, focalY }) => {
    const before = scale.value;
    scale.value = Math.min(LARGEST_SCALE, Math.max(1, before * scaleChange));
    // Keeps the point between the fingers in its place.
    const growth = scale.value / before;
    const fromCentre = { x: focalX - windowSize.width / 2, y: focalY - windowSize.height / 2 };
    moveTo(
      fromCentre.x + (x.value - fromCentre.x) * growth,
      fromCentre.y + (y.value - fromCentre.y) * growth,
    );
  });
  const pan = Gesture.Pan().onChange(({ changeX, changeY }) => moveTo(x.value + changeX, y.value + changeY));

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }, { scale: scale.value }],
  }));
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pinch, pan)}>
      <View style={styles.container}>
        <Animated.View style={[styles.content, style]}>{children}</Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', flex: 1, justifyContent: 'center', overflow: 'hidden' },
  // Otherwise, dragging with a mouse would drag a copy of the picture.
  content: { pointerEvents: 'none' },
});
