import blackToClearGradientDown from 'assets/images/backgrounds/black-to-clear-gradient-down.png';
import { StyleSheet } from 'react-native';

import { DSImage, type DSImageProps } from './DSImage';

interface Props extends Omit<DSImageProps, 'source' | 'resizeMode'> {
  /** If true, it is transparent at the top and black at the bottom. */
  isInverted?: boolean;
}

/** A gradient that darkens the edge of a picture, so that text and buttons on it are easy to see. */
export function BlackToClearGradientDown({ isInverted = false, style, ...props }: Props) {
  return (
    <DSImage
      {...props}
      source={blackToClearGradientDown}
      resizeMode="stretch"
      style={[style, isInverted && styles.inverted]}
    />
  );
}

const styles = StyleSheet.create({ inverted: { transform: [{ scaleY: -1 }] } });
