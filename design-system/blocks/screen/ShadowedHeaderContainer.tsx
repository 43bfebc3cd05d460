import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { DSSpacer } from '../../base/DSSpacer';
import { useIsLowWindow } from '../../base/use-is-low-window';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import type { ScrollOffset } from './scroll-offset';

interface Props {
  scrollY: ScrollOffset;
  backgroundColor: ColorRole;
  children: ReactNode;
}

/** Returns the space between a header's content and its lower edge, in points. */
export const useSpaceBelowHeader = () => (useIsLowWindow() ? DSGrid[4] : DSGrid[16]);

/** A header with a shadow that grows when the content below it starts to scroll. */
export function ShadowedHeaderContainer({ scrollY, backgroundColor, children }: Props) {
  const growingTo = (full: number) =>
    scrollY.interpolate({ inputRange: [0, 64], outputRange: [0, full], extrapolate: 'clamp' });

  return (
    <Animated.View
      style={[styles.container, { backgroundColor: DSColors[backgroundColor], elevation: growingTo(8) }]}
    >
      {/* The shadow for platforms without `elevation`. Only its opacity changes. Transparent headers have
          none. */}
      {backgroundColor === 'transparent' ? null : (
        <Animated.View style={[styles.shadow, { opacity: growingTo(1) }]} />
      )}
      {children}
      <DSSpacer size={useSpaceBelowHeader()} orientation="column" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { zIndex: 99 },
  shadow: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.25,
    shadowRadius: 3.5,
  },
});
