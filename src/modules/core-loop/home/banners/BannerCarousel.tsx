import { DSGrid } from 'design-system';
import { FadingPresence } from 'design-system/legacy/utils/FadingPresence';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Banner } from './Banner';
import { DeckCard } from './DeckCard';
import { BannerItem, type BannerContent } from './process-banner-items';

/** How much of a card shows above the one before it. */
const PEEP = 15;

/** A deck of banners, of which the first shows; those behind it peep out above. */
export function BannerCarousel({ banners }: { banners: readonly BannerContent[] }) {
  const [deck, setDeck] = useState({ banners, front: 0 });
  // A new list begins with its first banner.
  if (deck.banners !== banners) setDeck({ banners, front: 0 });
  const showNext = useCallback(() => setDeck((now) => ({ ...now, front: now.front + 1 })), []);

  // Each kind has its card, so that a banner fades out when it is no longer in the list.
  return (
    <View style={[styles.deck, { paddingTop: PEEP * Math.max(0, banners.length - 1) }]}>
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

const styles = StyleSheet.create({
  behind: { bottom: 0, pointerEvents: 'none', position: 'absolute', top: 0 },
  card: { alignSelf: 'center', maxWidth: 600, paddingHorizontal: DSGrid[16], width: '100%' },
  deck: { minHeight: 155, pointerEvents: 'box-none' },
  row: { pointerEvents: 'box-none' },
});
