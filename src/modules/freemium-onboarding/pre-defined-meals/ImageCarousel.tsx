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
  /**
   * Called with the meal in the middle: at first, when another one gets there, and when `data` or `callback`
   * changes.
   */
  callback: (meal: PreDefinedMeal, direction: 'left' | 'right', index: number) => void;
  /**
   * Width of a picture, as a share of the window's width. In a wide window, as a share of the column's
   * maximum width.
   */
  imageScaleSize?: number;
}

/** Shows pictures of meals side by side. The one in the middle is selected. */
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
  // Runs on the UI thread, so that the pictures follow the finger. Only calls JavaScript when another picture
  // reaches the middle.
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
  // On a small phone, shrinks to make room for the buttons below.
  area: { alignSelf: 'center', flexShrink: 1, maxWidth: '100%' },
  items: { gap: GAP },
  // Replaces `snapToInterval`, which browsers don't support.
  list: { scrollSnapType: 'x mandatory' } as ViewStyle,
});
