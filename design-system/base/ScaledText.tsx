import { Text, type TextProps } from 'react-native';

import { useFontScale, useScaledTextStyle } from './font-scale';
import { LargeText } from './LargeText';

/**
 * Shows text in the font size that the member has chosen on the phone. In browsers, uses the scale from
 * `setFontScale`.
 */
export function ScaledText(props: TextProps) {
  const fontScale = useFontScale();
  return fontScale > 1 ? <LargeText key={fontScale} {...props} /> : <PlainText {...props} />;
}

function PlainText({ style, ...props }: TextProps) {
  return <Text {...props} style={useScaledTextStyle(style, props)} />;
}
