import { memo } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { DSColumn } from '../../base/DSColumn';

interface Props {
  /** From 0 to 1. */
  opacity?: number;
  style?: StyleProp<ViewStyle>;
}

/** Covers its parent with a transparent black layer. */
export const DSOverlay = memo(function DSOverlay({ opacity = 0.4, style }: Props) {
  return (
    <DSColumn style={[StyleSheet.absoluteFill, { backgroundColor: `rgba(0, 0, 0, ${opacity})` }, style]} />
  );
});
