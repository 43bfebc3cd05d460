import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { SvgUri, type SvgProps } from 'react-native-svg';

export interface VectorImageProps {
  uri: string;
  accessibilityLabel: string;
  style: StyleProp<ImageStyle>;
  onError: () => void;
}

/** A drawing from an address. */
export function VectorImage({ style, ...props }: VectorImageProps) {
  return <SvgUri {...props} {...toSvgStyleProps(style)} />;
}

/** An SVG view takes its size from properties of its own. */
function toSvgStyleProps(style: StyleProp<ImageStyle>): SvgProps {
  const { width, height, ...others } = StyleSheet.flatten(style) ?? {};
  return { width: width as SvgProps['width'], height: height as SvgProps['height'], style: others };
}
