import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ScreenFoot } from '../screen/ScreenFoot';
import { DSGrid, DSScreenColumn } from '../tokens/spacing';
import { DSBottomActions, type DSBottomActionsProps } from './DSBottomActions';
import type { StoryColorMode } from './story-colors';
import { StoryPages } from './StoryPages';
import { StoryProgressBar } from './StoryProgressBar';
import { useStoryPager } from './use-story-pager';

export interface StoryPage {
  /** Used by `hidePageIds`, and by callers to recognise the page. */
  pageId?: string;
  page: ReactNode;
  colorMode: StoryColorMode;
  showArrows?: boolean;
  /** If true, members can't swipe away from this page. They need its buttons. */
  isLocked?: boolean;
  bottomActions?: Pick<DSBottomActionsProps, 'buttons' | 'text' | 'score' | 'onPress' | 'backgroundColor'>;
  /** Called instead of turning the page. Swipes ignore it. */
  overrideNextPage?: () => void;
  overridePreviousPage?: () => void;
  progressBarText?: string;
}

export interface StoryCarouselHandle {
  /** For buttons on a page. Pressing one twice quickly doesn't skip a page. */
  nextPage: () => void;
  previousPage: () => void;
  /** Returns the index among the visible pages. */
  currentPageIndex: () => number;
  goToPage: (index: number) => void;
  /** The carousel stores this, so that each video keeps the sound setting of the previous one. */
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
  /** If true, renders other pages only when a swipe shows them. For pages that are slow to render. */
  optimizeNumberOfItemsToRender?: boolean;
  showProgressBar?: boolean;
  /**
   * If true, all pages except the first have a “Back” button, not only the last one. Pages with arrows have
   * none.
   */
  hasBackOnEachPage?: boolean;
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
  hasBackOnEachPage,
}: Props) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const footOffset = Math.max(FOOT_OFFSET, insets.bottom + DSGrid[8]);
  const [pageWidth, setPageWidth] = useState(window.width);
  const pager = useStoryPager({
    pages,
    hidePageIds,
    initialIndex,
    onPageChanged,
    axis: 'x',
    pageLength: pageWidth,
  });
  const { visiblePages, currentPage, currentIndex, lastIndex, nextPage } = pager;
  const [isMuted, setIsMuted] = useState(muted);
  const [headHeight, setHeadHeight] = useState(0);
  const [footHeight, setFootHeight] = useState<number>(DSGrid[56]);

  // Hidden screens have a width of 0, which is ignored.
  const measurePages = ({ nativeEvent }: LayoutChangeEvent) =>
    setPageWidth((before) => nativeEvent.layout.width || before);

  useImperativeHandle(ref, () => ({
    nextPage: pager.goToPageAfterThis,
    previousPage: pager.previousPage,
    currentPageIndex: () => currentIndex,
    goToPage: pager.goToPage,
    isCarouselMuted: () => isMuted,
    setIsCarouselMuted: setIsMuted,
  }));

  if (!currentPage) return null;

  const { colorMode, showArrows = false, bottomActions, progressBarText } = currentPage;
  const leaveFirstPage = currentPage.overridePreviousPage ?? onPressClose;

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
            hasBackOnEachPage={hasBackOnEachPage}
            onPressBack={pager.previousPage}
            onPressClose={onPressClose}
            style={DSScreenColumn}
          />
        </View>
      ) : null}
      <StoryPages
        pages={visiblePages}
        currentIndex={currentIndex}
        pageWidth={pageWidth}
        scroller={pager.scroller}
        scrollEnabled={scrollEnabled && !currentPage.isLocked}
        onScroll={pager.followScroll}
        pagesAhead={optimizeNumberOfItemsToRender ? 0 : PAGES_AHEAD}
        headHeight={headHeight}
        footHeight={footHeight + footOffset}
      />
      {showArrows || bottomActions ? (
        <ScreenFoot style={[styles.foot, { paddingBottom: footOffset }]}>
          <View
            onLayout={({ nativeEvent }) => setFootHeight(nativeEvent.layout.height)}
            style={styles.controls}
          >
            <DSBottomActions
              {...bottomActions}
              pageId={currentIndex}
              isOnDark={colorMode === 'Dark'}
              shouldShowLeftArrow={showArrows}
              shouldShowRightArrow={showArrows && currentIndex < lastIndex}
              leftArrowOnPress={currentIndex === 0 ? leaveFirstPage : pager.previousPage}
              rightArrowOnPress={nextPage}
            />
          </View>
        </ScreenFoot>
      ) : null}
    </View>
  );
}

const PAGES_AHEAD = 3;
const FOOT_OFFSET = DSGrid[32];

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  head: { left: DSGrid[24], pointerEvents: 'box-none', position: 'absolute', right: DSGrid[24], zIndex: 1 },
  foot: { bottom: 0, pointerEvents: 'box-none', position: 'absolute', width: '100%' },
  controls: { flexDirection: 'row', justifyContent: 'center', pointerEvents: 'box-none' },
});
