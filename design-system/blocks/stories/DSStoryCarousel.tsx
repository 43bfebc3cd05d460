import { useImperativeHandle, useMemo, useState, type ReactNode, type Ref } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View, type LayoutChangeEvent } from 'react-native';

import { useNativeDriver } from '../../motion/timings';
import { DSGrid } from '../tokens/spacing';
import { DSBottomActions, type DSBottomActionsProps } from './DSBottomActions';
import { getBackgroundColor, type StoryColorMode } from './story-colors';
import { CoveredEdges, TranslateX } from './story-page-context';
import { StoryPageFrame } from './StoryPageFrame';
import { StoryProgressBar } from './StoryProgressBar';
import { useStoryPager } from './use-story-pager';

export interface StoryPage {
  /** For `hidePageIds`, and for the caller itself. */
  pageId?: string;
  page: ReactNode;
  colorMode: StoryColorMode;
  showArrows?: boolean;
  bottomActions?: Pick<DSBottomActionsProps, 'buttons' | 'text' | 'score' | 'onPress' | 'backgroundColor'>;
  /** Run in place of turning the page. */
  overrideNextPage?: () => void;
  overridePreviousPage?: () => void;
  progressBarText?: string;
}

export interface StoryCarouselHandle {
  nextPage: () => void;
  previousPage: () => void;
  /** Among the pages that are shown. */
  currentPageIndex: () => number;
  goToPage: (index: number) => void;
  /** Kept here, so that a video takes over the sound setting of the one before. */
  isCarouselMuted: () => boolean;
  setIsCarouselMuted: (isMuted: boolean) => void;
}

interface Props {
  ref?: Ref<StoryCarouselHandle>;
  pages: StoryPage[];
  hidePageIds?: string[];
  /** Whether the member can swipe. */
  scrollEnabled?: boolean;
  initialIndex?: number;
  onPressClose?: () => void;
  /** Called with the first page, too. */
  onPageChanged?: (page: StoryPage) => void;
  muted?: boolean;
  /** Draws one page at a time, for pages that cost much. */
  optimizeNumberOfItemsToRender?: boolean;
  showProgressBar?: boolean;
}

/** Full-screen pages that the member swipes or steps through. */
export function DSStoryCarousel({
  ref,
  pages,
  hidePageIds,
  scrollEnabled = true,
  initialIndex,
  onPressClose,
  onPageChanged,
  muted = true,
  optimizeNumberOfItemsToRender = false,
  showProgressBar = true,
}: Props) {
  const window = useWindowDimensions();
  const [pageWidth, setPageWidth] = useState(window.width);
  const pager = useStoryPager({
    pages,
    hidePageIds,
    initialIndex,
    onPageChanged,
    axis: 'x',
    pageLength: pageWidth,
  });
  const { visiblePages, currentPage, currentIndex, lastIndex, position, followScroll, nextPage } = pager;
  const [scrollX] = useState(() => new Animated.Value(currentIndex * pageWidth));
  const [isMuted, setIsMuted] = useState(muted);
  const [headHeight, setHeadHeight] = useState(0);
  const [footHeight, setFootHeight] = useState<number>(DSGrid[56]);

  const handleScroll = useMemo(
    () =>
      Animated.event<{ contentOffset: { x: number } }>([{ nativeEvent: { contentOffset: { x: scrollX } } }], {
        useNativeDriver,
        listener: ({ nativeEvent }) => followScroll(nativeEvent.contentOffset.x),
      }),
    [scrollX, followScroll],
  );

  // A screen that lies under others has no size.
  const measurePages = ({ nativeEvent }: LayoutChangeEvent) =>
    setPageWidth((before) => nativeEvent.layout.width || before);

  useImperativeHandle(ref, () => ({
    nextPage,
    previousPage: pager.previousPage,
    currentPageIndex: () => currentIndex,
    goToPage: pager.goToPage,
    isCarouselMuted: () => isMuted,
    setIsCarouselMuted: setIsMuted,
  }));

  if (!currentPage) return null;

  const { colorMode, showArrows = false, bottomActions, progressBarText } = currentPage;
  const leaveFirstPage = currentPage.overridePreviousPage ?? onPressClose;
  const isDrawn = (index: number) =>
    optimizeNumberOfItemsToRender
      ? index >= Math.floor(position) && index <= Math.ceil(position)
      : Math.abs(index - currentIndex) <= PAGES_AHEAD;

  return (
    <View onLayout={measurePages} style={styles.carousel}>
      {showProgressBar ? (
        <View onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)} style={styles.head}>
          <StoryProgressBar
            currentIndex={currentIndex}
            numberOfElements={visiblePages.length}
            mode={colorMode}
            progressBarText={progressBarText}
            shouldShowBackButton={!showArrows}
            onPressBack={pager.previousPage}
            onPressClose={onPressClose}
          />
        </View>
      ) : null}
      <Animated.ScrollView
        ref={pager.scroller}
        horizontal
        pagingEnabled
        nestedScrollEnabled
        contentOffset={{ x: currentIndex * pageWidth, y: 0 }}
        onScroll={handleScroll}
        scrollEnabled={scrollEnabled}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        testID="StoryCarousel.FlatList"
        contentContainerStyle={colorMode !== 'Dark' && styles.pages}
        style={{ backgroundColor: getBackgroundColor({ colorMode }) }}
      >
        {visiblePages.map((page, index) => {
          const hasFoot = page.showArrows || page.bottomActions;
          const coveredEdges = { top: headHeight, bottom: hasFoot ? footHeight + FOOT_OFFSET : 0 };
          return (
            <StoryPageFrame
              key={index}
              isCurrent={index === currentIndex}
              style={[styles.page, { width: pageWidth }]}
            >
              <TranslateX value={{ scrollX, index }}>
                <CoveredEdges value={coveredEdges}>{isDrawn(index) ? page.page : null}</CoveredEdges>
              </TranslateX>
            </StoryPageFrame>
          );
        })}
      </Animated.ScrollView>
      {showArrows || bottomActions ? (
        <View onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)} style={styles.foot}>
          <DSBottomActions
            {...bottomActions}
            shouldShowLeftArrow={showArrows}
            shouldShowRightArrow={showArrows && currentIndex < lastIndex}
            leftArrowOnPress={currentIndex === 0 ? leaveFirstPage : pager.previousPage}
            rightArrowOnPress={nextPage}
          />
        </View>
      ) : null}
    </View>
  );
}

const PAGES_AHEAD = 3;
const FOOT_OFFSET = DSGrid[32];

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  head: { left: DSGrid[24], pointerEvents: 'box-none', position: 'absolute', right: DSGrid[24], zIndex: 1 },
  pages: { paddingBottom: DSGrid[8] },
  page: { flexGrow: 1, flexShrink: 1 },
  foot: {
    bottom: FOOT_OFFSET,
    flexDirection: 'row',
    pointerEvents: 'box-none',
    position: 'absolute',
    width: '100%',
  },
});
