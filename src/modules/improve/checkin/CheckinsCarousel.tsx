import screenBackground from 'assets/images/improve/checkins/screen-background.png';
import {
  DSButton,
  DSColors,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSImage,
  DSScreenColumn,
  ScreenFoot,
} from 'design-system';
import type { PressHandler } from 'design-system/base/use-busy-press';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import { IsPageInView } from 'design-system/blocks/stories/story-page-context';
import { StoryPageFrame } from 'design-system/blocks/stories/StoryPageFrame';
import { memo, use, useDeferredValue, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { usePager } from '~/shared/lists/use-pager';

import { CheckinsCarouselProgressBar } from './CheckinsCarouselProgressBar';

export interface CheckinPage {
  id: string;
  /** Shown beside the back button. Pages without a title have the coach's background. */
  title?: string;
  content: ReactNode;
  cta: string;
  /** If this returns a promise, the button stays busy until the promise has settled. */
  onPress: PressHandler;
}

interface Props {
  pager: ReturnType<typeof usePager>;
  pages: CheckinPage[];
  /** If true, the content of the pages can't be pressed, because answers are being saved. */
  isDisabled: boolean;
  onPressBack: () => void;
}

/** Shows pages that the member turns with their buttons, not by swiping. */
export function CheckinsCarousel({ pager, pages, isDisabled, onPressBack }: Props) {
  // An answer re-renders the current page at once, and the other pages later.
  const settledPages = useDeferredValue(pages);
  return (
    <View style={styles.fill}>
      <ScrollView {...pager.props} ref={pager.scroller} scrollEnabled={false} style={styles.fill}>
        {pages.map((page, index) => (
          <StoryPageFrame
            key={page.id}
            isCurrent={index === pager.index}
            style={[styles.page, { width: pager.width }]}
          >
            <IsPageInView value={index === pager.index}>
              <CheckinsCarouselPage
                page={index === pager.index ? page : (settledPages[index] ?? page)}
                isDisabled={isDisabled}
              />
            </IsPageInView>
          </StoryPageFrame>
        ))}
      </ScrollView>
      <CheckinsCarouselProgressBar
        currentIndex={pager.index}
        numberOfElements={pages.length}
        text={pages[pager.index]?.title}
        onPressBack={onPressBack}
      />
    </View>
  );
}

interface PageProps {
  page: CheckinPage;
  isDisabled: boolean;
}

const CheckinsCarouselPage = memo(function CheckinsCarouselPage({ page, isDisabled }: PageProps) {
  const { bottom } = useSafeAreaInsets();
  const isCoachPage = page.title === undefined;
  const isInView = use(IsPageInView);
  return (
    <View style={[styles.fill, isCoachPage ? styles.ofCoach : styles.plain]}>
      {isCoachPage ? <DSImage source={screenBackground} style={StyleSheet.absoluteFill} /> : null}
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={[styles.body, isDisabled && styles.resting]}
        contentContainerStyle={[DSScreenColumn, styles.content]}
      >
        {page.content}
      </ScrollView>
      <MoreBelow ground={isCoachPage ? DSColors.secondaryBrandPressed : DSColors.surfaceSecondary} />
      <ScreenFoot style={[DSScreenColumn, styles.foot, { paddingBottom: Math.max(DSGrid[24], bottom) }]}>
        {/* A quick second tap can hit the button of a page that is sliding out. Without `isInView`, it
            would skip a page. */}
        <DSButton
          variant="primary"
          size="xl"
          text={page.cta}
          onPress={() => (isInView ? page.onPress() : undefined)}
        />
      </ScreenFoot>
    </View>
  );
});

/** Height of the header, below which the content scrolls. */
const HEAD_HEIGHT = 120;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { height: '100%' },
  ofCoach: { backgroundColor: DSColors.secondaryBrandPressed },
  plain: { backgroundColor: DSColors.surfaceSecondary },
  body: { flex: 1, marginTop: HEAD_HEIGHT },
  content: {
    gap: DSGrid[16],
    paddingBottom: DSGrid[24],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
  },
  resting: { pointerEvents: 'none' },
  foot: { paddingHorizontal: DSDefaultScreenHorizontalPadding, paddingTop: DSGrid[16] },
});
