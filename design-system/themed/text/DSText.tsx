import { useMemo } from 'react';
import type { TextProps } from 'react-native';

import { ScaledText } from '../../base/ScaledText';
import { useTheme } from '../theme/DSThemeProvider';
import { MarkupText } from './MarkupText';
import { buildTextStyle, type ThemedTextStyleOptions } from './text-style';

export interface ThemedTextProps extends TextProps, ThemedTextStyleOptions {
  /** If true, the text can contain tags: `bold`, `italic`, `underline`, `strike`, `a`, `ul`, `ol`. */
  isMarkdownEnabled?: boolean;
}

export function DSText({
  typography,
  color,
  isBold,
  isItalic,
  textAlign = 'left',
  textDecorationLine = 'none',
  shouldVerticalAlignCenter,
  isMarkdownEnabled = false,
  style,
  ...props
}: ThemedTextProps) {
  const theme = useTheme();
  const composedStyle = useMemo(() => {
    const options = {
      typography,
      color,
      isBold,
      isItalic,
      textAlign,
      textDecorationLine,
      shouldVerticalAlignCenter,
    };
    return [buildTextStyle(options, theme), style];
  }, [
    typography,
    color,
    isBold,
    isItalic,
    textAlign,
    textDecorationLine,
    shouldVerticalAlignCenter,
    style,
    theme,
  ]);

  if (isMarkdownEnabled) return <MarkupText {...props} typography={typography} style={composedStyle} />;
  return (
    <ScaledText
      accessibilityRole="text"
      maxFontSizeMultiplier={theme.typography.text[typography].maxSizeMultiplier}
      {...props}
      style={composedStyle}
    />
  );
}
