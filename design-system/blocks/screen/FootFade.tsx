import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSGrid } from '../tokens/spacing';
import { LinearGradient } from '../utils/LinearGradient';
import { BackgroundColor } from './background-color';
import { hexToRGBA } from './hex-to-rgba';

const HEIGHT = DSGrid[24];

interface Props {
  ground: string;
}

/**
 * Fades out the content directly above the controls at the bottom of a screen. Without it, the content would
 * look cut off.
 */
export const FootFade = ({ ground }: Props) => (
  <LinearGradient colors={[hexToRGBA(ground, 0), ground]} style={styles.fade} />
);

/**
 * Fades out the bottom of a scrollable area. Place it after the scroll view. Without it, content that is cut
 * off between two lines would look as if it ended there.
 */
export function MoreBelow({ ground }: Partial<Props>) {
  const groundAround = use(BackgroundColor);
  return (
    <View style={styles.edge}>
      <FootFade ground={ground ?? groundAround} />
    </View>
  );
}

const styles = StyleSheet.create({
  edge: { pointerEvents: 'none' },
  fade: { height: HEIGHT, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: -HEIGHT },
});
