import { DSGrid, DSImage, LoopingMotion } from 'design-system';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '~/platform/reduced-motion/prefers-reduced-motion';

import { reviewPictures } from '../served-pictures';

const REVIEW_WIDTH = 1000 / 3;
const POINTS_A_SECOND = 42;

/** Shows reviews in two rows that scroll by themselves. */
export function ReviewsCarousel() {
  return (
    <View style={styles.carousel}>
      <ReviewsRow pictures={reviewPictures.slice(0, 4)} />
      <View style={styles.secondRow}>
        <ReviewsRow pictures={reviewPictures.slice(4)} />
      </View>
    </View>
  );
}

function ReviewsRow({ pictures }: { pictures: typeof reviewPictures }) {
  const length = pictures.length * (REVIEW_WIDTH + GAP);
  const reviews = [...pictures, ...pictures].map((source, index) => (
    <DSImage key={index} source={source} resizeMode="contain" style={styles.review} />
  ));
  if (prefersReducedMotion()) return <View style={styles.row}>{reviews}</View>;
  return (
    <LoopingMotion motion="roll" duration={(length / POINTS_A_SECOND) * 1000} style={styles.row}>
      {reviews}
    </LoopingMotion>
  );
}

const GAP = DSGrid[8];
const FADE = `${DSGrid[24]}px`;

const styles = StyleSheet.create({
  // In a wide window, the carousel ends before the edges, so its sides fade out.
  carousel: {
    maskImage: `linear-gradient(to right, transparent, black ${FADE}, black calc(100% - ${FADE}), transparent)`,
    overflow: 'hidden',
    width: '100%',
  } as ViewStyle,
  review: { height: 150, marginRight: GAP, width: REVIEW_WIDTH },
  row: { alignSelf: 'flex-start', flexDirection: 'row' },
  secondRow: { marginLeft: 100 },
});
