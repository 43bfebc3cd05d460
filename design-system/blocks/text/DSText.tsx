import { useMemo } from 'react';
import type { TextProps } from 'react-native';

import { MarkupText } from './MarkupText';
import { ScaledText } from '../../base/ScaledText';
import { buildTextStyle, getMaxFontSizeMultiplier, type TextStyleOptions } from './text-style';

export interface DSTextProps extends TextProps, TextStyleOptions {
  /** If true, the text can contain the tags `bold`, `italic`, `underline`, `strike`, `a`, `ul` and `ol`. */
  isMarkdownEnabled?: boolean;
  /** Called when the member presses a link in a text with tags. Default: opens the link in the browser. */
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
