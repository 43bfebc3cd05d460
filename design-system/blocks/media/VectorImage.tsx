import { StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { SvgUri, type SvgProps } from 'react-native-svg';

export interface VectorImageProps {
  uri: string;
  accessibilityLabel: string;
  style: StyleProp<ImageStyle>;
}

// A drawing that can't be had leaves its place empty, as a picture does.
const ignoreFailure = () => undefined;

/** A drawing from an address. */
export function VectorImage({ style, ...props }: VectorImageProps) {
  return <SvgUri {...props} {...toSvgStyleProps(style)} onError={ignoreFailure} />;
}

/** An SVG view takes its size from properties of its own. */
function toSvgStyleProps(style: StyleProp<ImageStyle>): SvgProps {
  const { width, height, ...others } = StyleSheet.flatten(style) ?? {};
  return { width: width as SvgProps['width'], height: height as SvgProps['height'], style: others };
}
