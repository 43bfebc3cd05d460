import { FootContext } from 'design-system/blocks/screen/ScreenFoot';
import { startTransition, use, useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';

import { OnboardingTopNavigation } from './OnboardingTopNavigation';
import { TURN_MS } from './page-turn';
import { PagerPage } from './PagerPage';
import { PageScreen } from './PageScreen';

interface Props {
  /** One key per page, in the same order. */
  pageKeys: readonly string[];
  currentIndex: number;
  renderPage: (index: number) => ReactNode;
  handlePreviousPage: () => void;
}

/**
 * Shows one page at a time, with the top bar over it. Only a change of `currentIndex` turns the page, not a
 * swipe.
 */
export function PagerScreen({ pageKeys, currentIndex, renderPage, handlePreviousPage }: Props) {
  const reportFoot = use(FootContext);
  // On the first page, the back button leaves the screen as usual.
  useHardwareBack(() => {
    if (currentIndex > 0) handlePreviousPage();
    return currentIndex > 0;
  });
  const [restingIndex, setRestingIndex] = useState<number>();

  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setRestingIndex(currentIndex)), TURN_MS);
    return () => clearTimeout(timer);
  }, [currentIndex]);

  // The pages next to the current one are rendered in advance, while nothing moves.
  const isDrawn = (index: number) =>
    index === currentIndex || (restingIndex !== undefined && Math.abs(index - restingIndex) <= 1);
  // Ignores touches while a page turns. The second tap of a double tap would hit the next page.
  const isTurning = restingIndex !== undefined && restingIndex !== currentIndex;

  return (
    // Without `collapsable={false}`, phones remove this view between two turns. Each time, all pages
    // disappear from the screen.
    <View collapsable={false} style={[styles.screen, { pointerEvents: isTurning ? 'none' : 'auto' }]}>
      <PageScreen
        enableOverlayHeaderShadow={false}
        overlayHeader={
          <OnboardingTopNavigation
            handlePreviousPage={handlePreviousPage}
            currentPageIndex={currentIndex}
            totalPages={pageKeys.length}
          />
        }
      >
        <View style={styles.pages}>
          {pageKeys.map((key, index) =>
            isDrawn(index) ? (
              <FootContext key={key} value={index === currentIndex ? reportFoot : ignoreFoot}>
                <PagerPage place={Math.sign(index - currentIndex)}>{renderPage(index)}</PagerPage>
              </FootContext>
            ) : null,
          )}
        </View>
      </PageScreen>
    </View>
  );
}

/** Only the page in view reports the height of its controls. */
const ignoreFoot = () => undefined;

const styles = StyleSheet.create({
  pages: { flex: 1, overflow: 'hidden' },
  screen: { flex: 1 },
});
