import { Text, type TextProps } from 'react-native';

import { useScaledTextStyle } from './font-scale';

/** The platform's text in the size that the member chose, also where the platform knows none. */
export function ScaledText({ style, ...props }: TextProps) {
  return <Text {...props} style={useScaledTextStyle(style, props)} />;
}
