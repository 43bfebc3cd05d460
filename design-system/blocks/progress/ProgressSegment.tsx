import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useGlide } from '../../motion/use-glide';
import { DSColors, type ColorRole } from '../tokens/colors';

const DURATION = 500;
const easing = Easing.out(Easing.exp);

interface Props {
  value: number;
  /** If true, the fill is animated. Otherwise, it changes at once. */
  isLeading: boolean;
  backgroundColor: ColorRole;
  foregroundColor: ColorRole;
  borderRadius: number;
}

export function ProgressSegment({ value, isLeading, backgroundColor, foregroundColor, borderRadius }: Props) {
  const filled = useGlide(value, { duration: isLeading ? DURATION : 0, easing });

  return (
    <View style={[styles.segment, { backgroundColor: DSColors[backgroundColor], borderRadius }]}>
      <Animated.View
        style={[
          styles.fill,
          { backgroundColor: DSColors[foregroundColor], borderRadius, transform: [{ scaleX: filled }] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  segment: { flex: 1, overflow: 'hidden' },
  // The fill grows from the left with `scaleX`, which doesn't change the layout.
  fill: { height: '100%', transformOrigin: 'left' },
});
