import { DSTopNavigation } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { useTopBarHeight } from 'design-system/blocks/top-navigation/use-top-bar-height';
import type { ComponentProps } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

interface Props extends Pick<ComponentProps<typeof DSTopNavigation>, 'middleItems' | 'rightItems'> {
  scrollY: ScrollOffset;
  /** Of the picture that it lies on at first. */
  heroHeight: number;
  /** Of the page below that, which passes behind it. */
  groundColor: string;
}

/** The way back over what stands large at the top of a page. What follows passes behind a bar. */
export function HeroTopNavigation({ scrollY, heroHeight, groundColor, ...items }: Props) {
  const { goBack } = useAppNavigation();
  const height = useTopBarHeight();
  const opacity = scrollY.interpolate({
    inputRange: [heroHeight - height, heroHeight - height / 2],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: groundColor, opacity }]} />
      <DSTopNavigation colorVariant="transparent" back={goBack} {...items} />
    </>
  );
}
