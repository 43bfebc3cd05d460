import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { DSSpacer } from '../layout/DSSpacer';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import type { ScrollOffset } from './scroll-offset';

interface Props {
  scrollY: ScrollOffset;
  backgroundColor: ColorRole;
  children: ReactNode;
}

/** A header whose shadow grows while the content below it begins to scroll. */
export function ShadowedHeaderContainer({ scrollY, backgroundColor, children }: Props) {
  const growingTo = (full: number) =>
    scrollY.interpolate({ inputRange: [0, 64], outputRange: [0, full], extrapolate: 'clamp' });

  return (
    <Animated.View
      style={[
        styles.container,
        {
          backgroundColor: DSColors[backgroundColor],
          elevation: growingTo(8),
          shadowOpacity: growingTo(0.25),
        },
      ]}
    >
      {children}
      <DSSpacer size={DSGrid[16]} orientation="column" />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { shadowColor: '#000', shadowOffset: { width: 0, height: 1 }, shadowRadius: 3.5, zIndex: 99 },
});
