import { DSColors, DSImage } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { Animated, StyleSheet } from 'react-native';

import type { PhotoSource } from './use-photo-source';

/** Scroll distance after which the photo has left the screen, as a multiple of its height. */
const COLLAPSE_DISTANCE_RATIO = 1.08;

interface Props {
  scrollY: ScrollOffset;
  imageSource: PhotoSource;
  /** Height of the photo before the member scrolls. */
  imageSize: number;
}

/** A photo at the top of a screen or a sheet, which moves out of view when the content scrolls. */
export function FreemiumAnimatedImageHeader({ scrollY, imageSource, imageSize }: Props) {
  const rise = (distance: number) =>
    scrollY.interpolate({
      inputRange: [0, COLLAPSE_DISTANCE_RATIO * imageSize],
      outputRange: [0, distance],
      extrapolate: 'clamp',
    });
  const opacity = scrollY.interpolate({
    inputRange: [(2 / 3) * imageSize, imageSize],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  // The frame moves up, and its picture half as far. This looks as if the frame shrank, but needs no new
  // layout.
  return (
    <Animated.View
      style={[styles.frame, { height: imageSize, opacity, transform: [{ translateY: rise(-imageSize) }] }]}
    >
      <Animated.View style={[styles.picture, { transform: [{ translateY: rise(imageSize / 2) }] }]}>
        <DSImage source={imageSource} style={styles.picture} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    backgroundColor: DSColors.surfaceTertiary,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    left: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    top: 0,
  },
  picture: { height: '100%', width: '100%' },
});
