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

/** Between a header's content and the lower end of its frame. */
export const useSpaceBelowHeader = () => (useIsLowWindow() ? DSGrid[4] : DSGrid[16]);

/** A header whose shadow grows while the content below it begins to scroll. */
export function ShadowedHeaderContainer({ scrollY, backgroundColor, children }: Props) {
  const growingTo = (full: number) =>
    scrollY.interpolate({ inputRange: [0, 64], outputRange: [0, full], extrapolate: 'clamp' });

  return (
    <Animated.View
      style={[styles.container, { backgroundColor: DSColors[backgroundColor], elevation: growingTo(8) }]}
    >
      {/* Where there is no elevation, a shadow of its own that only has to be faded in. What can't be seen casts none. */}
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
