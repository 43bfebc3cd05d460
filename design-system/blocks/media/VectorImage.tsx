import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { SvgUri, type SvgProps } from 'react-native-svg';

export interface VectorImageProps {
  uri: string;
  accessibilityLabel: string;
  style: StyleProp<ImageStyle>;
  onError: () => void;
}

/** Shows an SVG from a URL. */
export function VectorImage({ style, ...props }: VectorImageProps) {
  return <SvgUri {...props} {...toSvgStyleProps(style)} />;
}

/** Takes width and height out of the style, because `SvgUri` needs them as props. */
function toSvgStyleProps(style: StyleProp<ImageStyle>): SvgProps {
  const { width, height, ...others } = StyleSheet.flatten(style) ?? {};
  return { width: width as SvgProps['width'], height: height as SvgProps['height'], style: others };
}
