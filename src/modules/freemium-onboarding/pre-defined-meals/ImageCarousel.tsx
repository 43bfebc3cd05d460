import { DSGrid, DSScreenColumn, DSSpacer } from 'design-system';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { triggerSoftHaptic } from '~/platform/haptics';
import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import type { CarouselMeal } from './carousel-lists';
import { CarouselPagination } from './CarouselPagination';
import { ImageCarouselItem } from './ImageCarouselItem';
import type { PreDefinedMeal } from './pre-defined-meals';

const GAP = 20;

interface Props {
  data: readonly CarouselMeal[];
  /** Hears of each meal that comes to rest in the middle, the first one included, and again when it is replaced. */
  callback: (meal: PreDefinedMeal, direction: 'left' | 'right', index: number) => void;
  /** The share of the window, or of a phone's where it is wider, that a picture is wide. */
  imageScaleSize?: number;
}

/** Pictures of meals side by side, of which one is chosen by standing in the middle. */
export function ImageCarousel({ data, callback, imageScaleSize = 0.7 }: Props) {
  const { width: windowWidth } = useWindowDimensions();
  const itemWidth = Math.min(windowWidth, DSScreenColumn.maxWidth) * imageScaleSize;
  const fullItemWidth = itemWidth + GAP;
  const margin = (windowWidth - itemWidth) / 2;

  const [activeIndex, setActiveIndex] = useState(0);
  const reportedIndex = useRef(0);
  useEffect(() => {
    const meal = data[activeIndex];
    if (!meal) return;
    callback(meal.key, activeIndex > reportedIndex.current ? 'right' : 'left', activeIndex);
    reportedIndex.current = activeIndex;
  }, [data, callback, activeIndex]);

  const selectIndex = (index: number) => {
    triggerSoftHaptic();
    setActiveIndex(index);
  };
  const scrollX = useSharedValue(0);
  const lastIndex = useSharedValue(0);
  // The pictures follow the finger beside the script, which only hears when another one is in the middle.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.set(contentOffset.x);
    const index = Math.round(contentOffset.x / fullItemWidth);
    if (index === lastIndex.get()) return;
    lastIndex.set(index);
    scheduleOnRN(selectIndex, index);
  });

  const list = useRef<Animated.ScrollView>(null);
  return (
    <>
      <View style={[styles.area, { height: 1.2 * itemWidth + 100, width: windowWidth }]}>
        <Animated.ScrollView
          ref={list}
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={fullItemWidth}
          decelerationRate="fast"
          scrollEventThrottle={16}
          onScroll={onScroll}
          style={styles.list}
          contentContainerStyle={[styles.items, { paddingLeft: margin, paddingRight: margin + 10 }]}
        >
          {data.map((item, index) => (
            <ImageCarouselItem
              key={`item-${item.id}`}
              item={item}
              index={index}
              isActive={index === activeIndex}
              scrollX={scrollX}
              fullItemWidth={fullItemWidth}
              itemWidth={itemWidth}
              onPress={() =>
                list.current?.scrollTo({ x: index * fullItemWidth, animated: !prefersReducedMotion() })
              }
            />
          ))}
        </Animated.ScrollView>
      </View>
      <DSSpacer size={DSGrid[32]} orientation="column" />
      <CarouselPagination numOfElements={data.length} activeIndex={activeIndex} />
    </>
  );
}

const styles = StyleSheet.create({
  // On a small phone the buttons below need room, too.
  area: { alignSelf: 'center', flexShrink: 1, maxWidth: '100%' },
  items: { gap: GAP },
  // Browsers know no `snapToInterval`.
  list: { scrollSnapType: 'x mandatory' } as ViewStyle,
});
