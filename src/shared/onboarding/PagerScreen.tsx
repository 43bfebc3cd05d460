import { FootContext } from 'design-system/blocks/screen/ScreenFoot';
import { startTransition, use, useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';

import { OnboardingTopNavigation } from './OnboardingTopNavigation';
import { TURN_MS } from './page-turn';
import { PagerPage } from './PagerPage';
import { PageScreen } from './PageScreen';

interface Props {
  /** One for each page, in their order. */
  pageKeys: readonly string[];
  currentIndex: number;
  renderPage: (index: number) => ReactNode;
  handlePreviousPage: () => void;
}

/** Pages that turn when the index changes, and by nothing else. The bar lies over them. */
export function PagerScreen({ pageKeys, currentIndex, renderPage, handlePreviousPage }: Props) {
  const reportFoot = use(FootContext);
  // From the first page it leads out, as on any screen.
  useHardwareBack(() => {
    if (currentIndex > 0) handlePreviousPage();
    return currentIndex > 0;
  });
  const [restingIndex, setRestingIndex] = useState<number>();

  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setRestingIndex(currentIndex)), TURN_MS);
    return () => clearTimeout(timer);
  }, [currentIndex]);

  // The neighbours are drawn while nothing moves, so that nobody waits for them.
  const isDrawn = (index: number) =>
    index === currentIndex || (restingIndex !== undefined && Math.abs(index - restingIndex) <= 1);
  // The second tap of a double tap is meant for the page that has gone.
  const isTurning = restingIndex !== undefined && restingIndex !== currentIndex;

  return (
    // Left to itself a phone gives this view up between two turns, and takes all pages off the screen each time.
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

/** Only the page in view speaks for the screen. */
const ignoreFoot = () => undefined;

const styles = StyleSheet.create({
  pages: { flex: 1, overflow: 'hidden' },
  screen: { flex: 1 },
});
