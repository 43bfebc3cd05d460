import { DSColors, DSGrid, DSRow, DSText, DSTopNavigation } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { useSpaceBelowHeader } from 'design-system/blocks/screen/ShadowedHeaderContainer';
import { Animated, StyleSheet, View } from 'react-native';

import { Score } from '~/shared/scores/Score';

interface Props {
  scrollY: ScrollOffset;
  /**
   * From this scroll offset on, the header shows the meal's name, because its title has scrolled out of view.
   */
  scrollYOffset: number;
  mealName?: string;
  mealScore?: number;
  onGoBack: () => void;
  setHeaderHeight: (height: number) => void;
}

export function ConfirmScreenHeader({
  scrollY,
  scrollYOffset,
  mealName,
  mealScore,
  onGoBack,
  setHeaderHeight,
}: Props) {
  const spaceBelow = useSpaceBelowHeader();
  // Fades in a line below the header once the photo has scrolled away.
  const edgeOpacity = scrollY.interpolate({
    inputRange: [scrollYOffset, scrollYOffset + DSGrid[56]],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  const title = (
    <DSRow style={styles.title}>
      <Score score={mealScore} />
      <DSText typography="p2Regular" numberOfLines={1} style={styles.name}>
        {mealName}
      </DSText>
    </DSRow>
  );
  return (
    <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>
      <DSTopNavigation
        colorVariant="transparent"
        back={onGoBack}
        scrollY={scrollY}
        scrollYOffset={scrollYOffset}
        middleItems={{ defaultState: { items: [] }, scrolledState: { items: [{ item: title }] } }}
      />
      <Animated.View style={[styles.edge, { bottom: -spaceBelow, opacity: edgeOpacity }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  // A line at the bottom of the header.
  edge: {
    backgroundColor: DSColors.borderPrimary,
    height: 1,
    left: 0,
    position: 'absolute',
    right: 0,
  },
  name: { flexShrink: 1 },
  title: { alignItems: 'center', gap: DSGrid[8], justifyContent: 'center', paddingHorizontal: DSGrid[8] },
});
