import { memo, use, useMemo, useState, type ReactNode, type RefObject } from 'react';
import { Animated, StyleSheet, type NativeScrollEvent, type ScrollView } from 'react-native';

import { useFirstOffset } from '../../base/use-first-offset';
import { useSettled } from '../../base/use-settled';
import { PAGE_TURN_DURATION, useNativeDriver } from '../../motion/timings';
import { DSGrid } from '../tokens/spacing';
import { BackgroundColor } from '../screen/background-color';
import { FootContext } from '../screen/ScreenFoot';
import type { StoryPage } from './DSStoryCarousel';
import { getBackgroundColor } from './story-colors';
import { CoveredEdges, IsPageInView, TranslateX } from './story-page-context';
import { StoryPageFrame } from './StoryPageFrame';

interface Props {
  pages: StoryPage[];
  currentIndex: number;
  pageWidth: number;
  scroller: RefObject<ScrollView | null>;
  scrollEnabled: boolean;
  onScroll: (event: NativeScrollEvent) => void;
  /**
   * How many pages before and after the current one are rendered. Pages that a swipe shows are always
   * rendered.
   */
  pagesAhead: number;
  headHeight: number;
  footHeight: number;
}

/** The pages of a story, side by side. Only this component re-renders when a swipe begins or ends. */
export function StoryPages({
  pages,
  currentIndex,
  pageWidth,
  scroller,
  scrollEnabled,
  onScroll,
  pagesAhead,
  headHeight,
  footHeight,
}: Props) {
  const firstOffset = useFirstOffset(currentIndex * pageWidth);
  const [scrollX] = useState(() => new Animated.Value(firstOffset.x));
  // Indexes of the first and last visible page. They differ during a swipe.
  const [span, setSpan] = useState([currentIndex, currentIndex]);
  // The previous pages, which are still visible while they slide away.
  const previousSpan = useSettled(span, PAGE_TURN_DURATION);
  const handleScroll = useMemo(() => {
    const follow = (event: NativeScrollEvent) => {
      const place = Math.round((event.contentOffset.x / pageWidth) * 100) / 100;
      const [from, to] = [Math.floor(place), Math.ceil(place)];
      setSpan((before) => (before[0] === from && before[1] === to ? before : [from, to]));
      onScroll(event);
    };
    return Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
      useNativeDriver,
      listener: ({ nativeEvent }) => follow(nativeEvent),
    });
  }, [scrollX, pageWidth, onScroll]);

  const isDrawn = (index: number) =>
    [span, previousSpan].some(([first, last]) => index >= first! && index <= last!) ||
    Math.abs(index - currentIndex) <= pagesAhead;
  const colorMode = pages[currentIndex]?.colorMode;
  return (
    <Animated.ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      nestedScrollEnabled
      contentOffset={firstOffset}
      onScroll={handleScroll}
      scrollEnabled={scrollEnabled}
      scrollEventThrottle={16}
      showsHorizontalScrollIndicator={false}
      testID="StoryCarousel.FlatList"
      contentContainerStyle={colorMode !== 'Dark' && styles.aboveEdge}
      style={{ backgroundColor: getBackgroundColor({ colorMode }) }}
    >
      {pages.map((page, index) => (
        <PagePlace
          key={index}
          index={index}
          isInView={index === currentIndex}
          width={pageWidth}
          scrollX={scrollX}
          ground={getBackgroundColor(page)}
          coveredTop={headHeight}
          coveredBottom={page.showArrows || page.bottomActions ? footHeight : 0}
        >
          {isDrawn(index) ? page.page : null}
        </PagePlace>
      ))}
    </Animated.ScrollView>
  );
}

interface PagePlaceProps {
  index: number;
  isInView: boolean;
  width: number;
  scrollX: Animated.Value;
  ground: string;
  coveredTop: number;
  coveredBottom: number;
  children: ReactNode;
}

/** Uses `memo`, because most pages of a long story don't change when the member turns a page. */
const PagePlace = memo(function PagePlace({
  index,
  isInView,
  width,
  scrollX,
  ground,
  coveredTop: top,
  coveredBottom: bottom,
  children,
}: PagePlaceProps) {
  const translateX = useMemo(() => ({ scrollX, index }), [scrollX, index]);
  const coveredEdges = useMemo(() => ({ top, bottom }), [top, bottom]);
  const reportFoot = use(FootContext);
  return (
    <StoryPageFrame isCurrent={isInView} style={[styles.page, { width }]}>
      <IsPageInView value={isInView}>
        <TranslateX value={translateX}>
          <CoveredEdges value={coveredEdges}>
            <FootContext value={isInView ? reportFoot : ignoreFoot}>
              <BackgroundColor value={ground}>{children}</BackgroundColor>
            </FootContext>
          </CoveredEdges>
        </TranslateX>
      </IsPageInView>
    </StoryPageFrame>
  );
});

/** For pages that aren't in view: the height of their controls doesn't matter. */
const ignoreFoot = () => undefined;

const styles = StyleSheet.create({
  aboveEdge: { paddingBottom: DSGrid[8] },
  page: { flexGrow: 1, flexShrink: 1 },
});
