import { DSTopNavigation } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { useTopBarHeight } from 'design-system/blocks/top-navigation/use-top-bar-height';
import type { ComponentProps } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useAppNavigation } from '~/utils/navigation';

interface Props extends Pick<ComponentProps<typeof DSTopNavigation>, 'middleItems' | 'rightItems'> {
  scrollY: ScrollOffset;
  /** Height of the picture at the top of the page. */
  heroHeight: number;
  /** Background colour of the page below the picture. */
  groundColor: string;
}

/**
 * A back button over the large picture at the top of a page. Gets a background when other content scrolls
 * behind it.
 */
export function HeroTopNavigation({ scrollY, heroHeight, groundColor, ...items }: Props) {
  const { goBack } = useAppNavigation();
  const height = useTopBarHeight();
  const opacity = scrollY.interpolate({
    inputRange: [heroHeight - 1.5 * height, heroHeight - height],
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
