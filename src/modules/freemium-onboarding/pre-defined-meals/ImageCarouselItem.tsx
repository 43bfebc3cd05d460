import { DSGrid, DSImage, Touchable } from 'design-system';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

import type { CarouselMeal } from './carousel-lists';

interface Props {
  item: CarouselMeal;
  index: number;
  isActive: boolean;
  scrollX: SharedValue<number>;
  /** Distance from the middle of one picture to the middle of the next. */
  fullItemWidth: number;
  itemWidth: number;
  /** Scrolls the picture to the middle, for members who can't swipe. */
  onPress: () => void;
}

/** A picture that is smaller and paler the further it is from the middle. */
export function ImageCarouselItem(props: Props) {
  const { item, index, isActive, scrollX, fullItemWidth, itemWidth, onPress } = props;
  const nearness = useAnimatedStyle(() => {
    const places = [-1, 0, 1].map((place) => (index + place) * fullItemWidth);
    const follow = (away: number) => interpolate(scrollX.get(), places, [away, 1, away], Extrapolation.CLAMP);
    return { opacity: follow(0.7), transform: [{ scale: follow(0.85) }] };
  });

  return (
    <Animated.View style={[styles.item, { width: itemWidth }, nearness]}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={item.title}
        aria-selected={isActive}
        onPress={onPress}
        style={styles.fill}
      >
        <DSImage source={{ uri: item.imageUrl }} style={[styles.fill, styles.picture]} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  item: { scrollSnapAlign: 'center' } as ViewStyle,
  picture: { borderRadius: DSGrid[24] },
});
