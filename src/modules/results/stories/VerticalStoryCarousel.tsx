import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSRoundButton, DSScreenColumn } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import { useOverflow } from 'design-system/blocks/screen/use-overflow';
import { getBackgroundColor } from 'design-system/blocks/stories/story-colors';
import type { StoryPage } from 'design-system/blocks/stories/DSStoryCarousel';
import { StoryPageFrame } from 'design-system/blocks/stories/StoryPageFrame';
import { useStoryPager } from 'design-system/blocks/stories/use-story-pager';
import { FadingPresence } from 'design-system/motion/FadingPresence';
import { useImperativeHandle, type ReactNode, type Ref } from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useActualHeight } from '~/shared/navigation/ScreenHeightProvider';
import '~/translations/en/design-system';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

export type StoryPageEntry = Pick<
  StoryPage,
  'page' | 'pageId' | 'colorMode' | 'showArrows' | 'overrideNextPage' | 'overridePreviousPage'
> & {
  /** Stays visible below the page while the page scrolls. */
  foot?: ReactNode;
};

export interface VerticalStoryHandle {
  nextPage: () => void;
  previousPage: () => void;
  /** Hidden pages don't count. */
  currentPageIndex: () => number;
  goToPage: (index: number) => void;
}

interface Props {
  ref?: Ref<VerticalStoryHandle>;
  pages: StoryPageEntry[];
  hidePageIds?: string[];
  /** Whether the member can turn pages by swiping. */
  scrollEnabled: boolean;
  /** Called with the first page, too. */
  onPageChanged?: (page: StoryPageEntry) => void;
}

/** A results story with vertical paging. Each page is as high as the screen. */
export function VerticalStoryCarousel({ ref, pages, hidePageIds, scrollEnabled, onPageChanged }: Props) {
  const pageHeight = useActualHeight();
  const { visiblePages, currentPage, currentIndex, lastIndex, scroller, followScroll, ...story } =
    useStoryPager({ pages, hidePageIds, onPageChanged, axis: 'y', pageLength: pageHeight });
  const { nextPage, previousPage, goToPage } = story;
  const { bottom } = useSafeAreaInsets();
  useImperativeHandle(ref, () => ({
    nextPage: story.goToPageAfterThis,
    previousPage,
    currentPageIndex: () => currentIndex,
    goToPage,
  }));
  if (!currentPage) return null;

  // On phones, scrolling past the end of a long page moves the story, too. After a slow drag, the story
  // wouldn't snap to a page by itself.
  const settle: ScrollViewProps['onScrollEndDrag'] = ({ nativeEvent: { velocity } }) => {
    if (velocity && Math.abs(velocity.y) < SLOWEST_FLING) goToPage(currentIndex);
  };

  const { colorMode, showArrows = false } = currentPage;
  return (
    <View style={styles.carousel}>
      <ScrollView
        ref={scroller}
        pagingEnabled
        nestedScrollEnabled
        onScroll={({ nativeEvent }) => followScroll(nativeEvent)}
        scrollEnabled={scrollEnabled}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        testID="StoryCarousel.FlatList"
        style={{ backgroundColor: getBackgroundColor({ colorMode }) }}
      >
        {visiblePages.map(({ page, pageId, foot }, index) => (
          <StoryPageFrame
            key={pageId ?? index}
            isCurrent={index === currentIndex}
            style={{ height: pageHeight }}
          >
            <VerticalCarouselPage
              shouldShowArrows={showArrows}
              canMoveStory={scrollEnabled}
              onScrollEndDrag={settle}
              foot={foot}
            >
              {page}
            </VerticalCarouselPage>
          </StoryPageFrame>
        ))}
      </ScrollView>
      <VerticalCarouselHeader />
      <View style={[DSScreenColumn, styles.arrows, { bottom: DSGrid[8] + bottom }]}>
        <PageArrow direction="previous" isShown={showArrows && currentIndex > 0} onPress={previousPage} />
        <View style={styles.nextArrow}>
          <PageArrow direction="next" isShown={showArrows && currentIndex < lastIndex} onPress={nextPage} />
        </View>
      </View>
    </View>
  );
}

function VerticalCarouselHeader() {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[DSScreenColumn, styles.header, { top: Math.max(top, DSGrid[16]) }]}>
      <DSRoundButton
        variant="quaternary"
        size="m"
        iconName="CloseSmall"
        accessibilityLabel={t('design-system.vertical-carousel-header.close-button.accessibility-label')}
        onPress={() => navigation.popTo('Profile')}
      />
    </View>
  );
}

/** Speed of the slowest fling, in points per millisecond as phones report it. */
const SLOWEST_FLING = 0.05;

interface PageProps extends Pick<ScrollViewProps, 'onScrollEndDrag'>, Pick<StoryPageEntry, 'foot'> {
  shouldShowArrows: boolean;
  /** If true, scrolling past the end of the page goes on to the next one. */
  canMoveStory: boolean;
  children: ReactNode;
}

function VerticalCarouselPage({
  shouldShowArrows,
  canMoveStory,
  onScrollEndDrag,
  foot,
  children,
}: PageProps) {
  const { bottom } = useSafeAreaInsets();
  // Keeps the arrows from covering the content.
  const room = bottom + (shouldShowArrows ? ROOM_FOR_ARROWS : 0);
  const { isCut, scrollerProps } = useOverflow(styles.pageContent.paddingBottom);
  return (
    <View style={[styles.page, { paddingBottom: room }]}>
      <ScrollView
        {...scrollerProps}
        bounces={false}
        nestedScrollEnabled={canMoveStory}
        onScrollEndDrag={onScrollEndDrag}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[DSScreenColumn, styles.pageContent]}
      >
        {children}
      </ScrollView>
      {isCut ? <MoreBelow ground={DSColors.surfaceSecondary} /> : null}
      {foot ? <View style={[DSScreenColumn, styles.foot]}>{foot}</View> : null}
    </View>
  );
}

const arrows = { previous: 'BigArrowUp', next: 'BigArrowDown' } as const;

interface ArrowProps {
  direction: keyof typeof arrows;
  isShown: boolean;
  onPress: () => void;
}

function PageArrow({ direction, isShown, onPress }: ArrowProps) {
  const texts = `design-system.story-carousel.${direction}-page-button` as const;
  return (
    <FadingPresence isShown={isShown}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={t(`${texts}.accessibility-label`)}
        accessibilityHint={t(`${texts}.accessibility-hint`)}
        onPress={onPress}
        style={({ pressed }) => [styles.arrow, pressed && styles.pressed]}
      >
        <DSIcon name={arrows[direction]} size="m" />
      </Touchable>
    </FadingPresence>
  );
}

const ROOM_FOR_ARROWS = DSGrid[64];

const styles = StyleSheet.create({
  carousel: { flex: 1 },
  header: {
    alignItems: 'flex-end',
    paddingHorizontal: DSGrid[24],
    pointerEvents: 'box-none',
    position: 'absolute',
  },
  page: { backgroundColor: DSColors.surfaceSecondary, flex: 1 },
  pageContent: {
    flexGrow: 1,
    paddingBottom: DSGrid[24],
    paddingHorizontal: DSGrid[24],
    paddingTop: DSGrid[80],
  },
  foot: { paddingBottom: DSGrid[8], paddingHorizontal: DSGrid[24] },
  arrows: {
    flexDirection: 'row',
    gap: DSGrid[8],
    justifyContent: 'flex-end',
    paddingHorizontal: DSGrid[16],
    pointerEvents: 'box-none',
    position: 'absolute',
  },
  // Reserves the space of the arrow, so that the other one doesn't move when this one disappears.
  nextArrow: { pointerEvents: 'box-none', width: DSGrid[48] },
  arrow: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    height: DSGrid[48],
    justifyContent: 'center',
    width: DSGrid[48],
  },
  pressed: { backgroundColor: DSColors.surfaceTertiary },
});
