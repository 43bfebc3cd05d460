import { useMemo } from 'react';
import type { TextProps } from 'react-native';

import { MarkupText } from './MarkupText';
import { ScaledText } from '../../base/ScaledText';
import { buildTextStyle, getMaxFontSizeMultiplier, type TextStyleOptions } from './text-style';

export interface DSTextProps extends TextProps, TextStyleOptions {
  /** Reads tags in the text: `bold`, `italic`, `underline`, `strike`, `a`, `ul`, `ol`. */
  isMarkdownEnabled?: boolean;
  /** Opens the links of a text with tags; the browser does, unless told otherwise. */
  onPressUrl?: (address: string) => void;
}

export function DSText({
  typography,
  isItalic,
  color,
  textAlign,
  textDecorationLine,
  shouldVerticalAlignCenter,
  isMarkdownEnabled = false,
  maxFontSizeMultiplier,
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

  const greatest = Math.min(maxFontSizeMultiplier || Infinity, getMaxFontSizeMultiplier(typography));
  if (isMarkdownEnabled)
    return (
      <MarkupText typography={typography} maxFontSizeMultiplier={greatest} {...props} style={composedStyle} />
    );
  return (
    <ScaledText accessibilityRole="text" {...props} maxFontSizeMultiplier={greatest} style={composedStyle} />
  );
}
