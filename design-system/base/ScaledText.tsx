import { Text, type TextProps } from 'react-native';

import { useFontScale, useScaledTextStyle } from './font-scale';
import { LargeText } from './LargeText';

/** The platform's text in the size that the member chose, also where the platform knows none. */
export function ScaledText(props: TextProps) {
  const fontScale = useFontScale();
  return fontScale > 1 ? <LargeText key={fontScale} {...props} /> : <PlainText {...props} />;
}

function PlainText({ style, ...props }: TextProps) {
  return <Text {...props} style={useScaledTextStyle(style, props)} />;
}
