import { DSTopNavigation } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { Animated, StyleSheet } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

const HEIGHT = 100;

interface Props {
  scrollY: ScrollOffset;
  /** Of the picture that it lies on at first. */
  heroHeight: number;
  /** Of the page below that, which passes behind it. */
  groundColor: string;
}

export function PlantsHeader({ scrollY, heroHeight, groundColor }: Props) {
  const { goBack } = useAppNavigation();
  const opacity = scrollY.interpolate({
    inputRange: [heroHeight - HEIGHT, heroHeight - HEIGHT / 2],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: groundColor, opacity }]} />
      <DSTopNavigation colorVariant="transparent" back={goBack} />
    </>
  );
}
