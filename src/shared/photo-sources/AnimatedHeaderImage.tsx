import { DSColors, DSIcon, DSImage } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { BlackToClearGradientDown } from 'design-system/blocks/media/BlackToClearGradientDown';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import type { PhotoSource } from './use-photo-source';

interface ContainerProps {
  scrollY: ScrollOffset;
  imageHeight: number;
  children: ReactNode;
}

/** Shows a picture behind the top of a screen. It scrolls at a tenth of the content's speed. */
export const AnimatedHeaderImageContainer = ({ scrollY, imageHeight, children }: ContainerProps) => (
  <Animated.View
    style={[
      styles.container,
      { height: imageHeight, transform: [{ translateY: Animated.multiply(scrollY, -0.1) }] },
    ]}
  >
    {children}
  </Animated.View>
);

interface Props {
  photoSource?: PhotoSource;
  /** Used if there is no `photoSource`. */
  imageUrl?: string;
  scrollY: Pick<ScrollOffset, 'interpolate'>;
  imageHeight: number;
  imageWidth: number;
  /** Used if there is no picture. */
  placeholderIconName?: IconName;
  shouldHideGradient?: boolean;
}

/** A picture that fades while the content scrolls over it. */
export function AnimatedHeaderImage({
  imageUrl,
  photoSource = imageUrl ? { uri: imageUrl } : undefined,
  scrollY,
  imageHeight,
  imageWidth,
  placeholderIconName = 'GlassFood',
  shouldHideGradient = false,
}: Props) {
  const opacity = scrollY.interpolate({
    inputRange: [0, imageHeight / 2, imageHeight / 1.5],
    outputRange: [1, 0.8, 0],
    extrapolate: 'clamp',
  });
  const frame = { height: imageHeight, opacity, width: imageWidth };

  if (!photoSource) {
    return (
      <Animated.View testID="recipe-image-placeholder" style={[styles.placeholder, frame]}>
        <DSIcon name={placeholderIconName} size="xxl" color="textQuaternary" />
      </Animated.View>
    );
  }
  return (
    <Animated.View testID="recipe-animated-image" style={frame}>
      <DSImage source={photoSource} resizeMode="cover" style={StyleSheet.absoluteFill} />
      {shouldHideGradient ? null : <BlackToClearGradientDown isInverted style={styles.gradient} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: {
    backgroundColor: DSColors.surfacePrimary,
    left: 0,
    overflow: 'hidden',
    position: 'absolute',
    right: 0,
    top: 0,
  },
  gradient: { bottom: 0, height: 100, opacity: 0.35, position: 'absolute', width: '100%' },
  placeholder: {
    alignItems: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    justifyContent: 'center',
  },
});
