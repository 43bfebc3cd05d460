import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSGrid } from '../tokens/spacing';
import { LinearGradient } from '../utils/LinearGradient';
import { Ground } from './ground';
import { hexToRGBA } from './hex-to-rgba';

const HEIGHT = DSGrid[24];

interface Props {
  ground: string;
}

/** Lies over the controls at a screen's foot: what scrolls passes under them, and is not cut off by them. */
export const FootFade = ({ ground }: Props) => (
  <LinearGradient colors={[hexToRGBA(ground, 0), ground]} style={styles.fade} />
);

/** Stands after whatever scrolls by itself. Cut off between two lines, it would look as if it ended there. */
export function MoreBelow({ ground }: Partial<Props>) {
  const groundAround = use(Ground);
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
