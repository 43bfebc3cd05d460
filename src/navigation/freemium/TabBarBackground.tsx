import { DSColors } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { TabBarShape } from './TabBarShape';

/** Radius of the capture button at which the bar is drawn in its original size. */
const DRAWN_CIRCLE_RADIUS = 40;

export function TabBarBackground({ ctaCircleRadius }: { ctaCircleRadius: number }) {
  const scale = DRAWN_CIRCLE_RADIUS / ctaCircleRadius;
  const place = { width: 1000 * scale, marginLeft: -500 * scale, marginTop: -14 * scale };
  return (
    <View style={[styles.box, place]}>
      <TabBarShape fill={DSColors.surfacePrimary} stroke={DSColors.surfaceQuinary} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { aspectRatio: 1000 / 101, left: '50%', pointerEvents: 'none', position: 'absolute', top: 0 },
});
