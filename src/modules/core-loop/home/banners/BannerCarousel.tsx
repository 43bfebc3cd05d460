import { DSGrid, DSScreenColumn, FadingPresence } from 'design-system';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Banner } from './Banner';
import { DeckCard, OFFSET_PER_CARD } from './DeckCard';
import { BannerItem, type BannerContent } from './process-banner-items';

/** A stack of banners. The first one is in front, and the others stick out above it. */
export function BannerCarousel({ banners }: { banners: readonly BannerContent[] }) {
  const [deck, setDeck] = useState({ banners, front: 0 });
  // Starts with the first banner again when the list changes.
  if (deck.banners !== banners) setDeck({ banners, front: 0 });
  const showNext = useCallback(() => setDeck((now) => ({ ...now, front: now.front + 1 })), []);

  // Renders a place for each kind of banner, so that a banner can fade out when it is removed from the list.
  return (
    <View style={[styles.deck, { paddingTop: OFFSET_PER_CARD * Math.max(0, banners.length - 1) }]}>
      <View style={styles.row}>
        {Object.values(BannerItem).map((item) => {
          const depth = banners.findIndex((banner) => banner.item === item) - deck.front;
          const banner = depth < 0 ? undefined : banners[depth + deck.front];
          const isFront = depth === 0;
          return (
            <FadingPresence
              key={item}
              isShown={banner !== undefined}
              style={[styles.card, !isFront && styles.behind, { zIndex: 10 * (4 - depth) }]}
            >
              {banner ? (
                <DeckCard
                  depth={depth}
                  onViewed={banner.onViewed}
                  onSwipedAway={isFront && banner.isDismissible ? showNext : undefined}
                >
                  <Banner {...banner} isFront={isFront} />
                </DeckCard>
              ) : null}
            </FadingPresence>
          );
        })}
      </View>
    </View>
  );
}

/** Room above the front card for the cards that stick out behind it. */
const HEADROOM = 4 * OFFSET_PER_CARD;

const styles = StyleSheet.create({
  // Clips cards that are taller than the front one, so that they don't stick out below it.
  behind: {
    bottom: 0,
    left: 0,
    overflow: 'hidden',
    paddingTop: HEADROOM,
    pointerEvents: 'none',
    position: 'absolute',
    right: 0,
    top: -HEADROOM,
  },
  card: { paddingHorizontal: DSGrid[16] },
  deck: { minHeight: 155, pointerEvents: 'box-none' },
  row: { ...DSScreenColumn, pointerEvents: 'box-none' },
});
