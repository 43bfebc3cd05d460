import { useMemo } from 'react';
import type { TextProps } from 'react-native';

import { ScaledText } from './ScaledText';
import { buildTextStyle, DEFAULT_MAX_FONT_SIZE_MULTIPLIER, type TextStyleOptions } from './text-style';

export interface DSTextProps extends TextProps, TextStyleOptions {}

export function DSText({
  typography,
  isItalic,
  color,
  textAlign,
  textDecorationLine,
  shouldVerticalAlignCenter,
  style,
  ...props
}: DSTextProps) {
  const builtStyle = useMemo(
    () =>
      buildTextStyle({
        typography,
        isItalic,
        color,
        textAlign,
        textDecorationLine,
        shouldVerticalAlignCenter,
      }),
    [typography, isItalic, color, textAlign, textDecorationLine, shouldVerticalAlignCenter],
  );
  const composedStyle = useMemo(() => [builtStyle, style], [builtStyle, style]);

  return (
    <ScaledText
      accessibilityRole="text"
      maxFontSizeMultiplier={DEFAULT_MAX_FONT_SIZE_MULTIPLIER}
      {...props}
      style={composedStyle}
    />
  );
}
