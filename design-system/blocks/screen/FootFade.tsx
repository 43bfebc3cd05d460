import { StyleSheet } from 'react-native';

import { DSGrid } from '../tokens/spacing';
import { LinearGradient } from '../utils/LinearGradient';
import { hexToRGBA } from './hex-to-rgba';

const HEIGHT = DSGrid[24];

/** Lies over the controls at a screen's foot: what scrolls passes under them, and is not cut off by them. */
export const FootFade = ({ ground }: { ground: string }) => (
  <LinearGradient colors={[hexToRGBA(ground, 0), ground]} style={styles.fade} />
);

const styles = StyleSheet.create({
  fade: { height: HEIGHT, left: 0, pointerEvents: 'none', position: 'absolute', right: 0, top: -HEIGHT },
});
