import { useMemo } from 'react';
import type { TextStyle } from 'react-native';

import { Markup, type MarkupProps } from '../../markup/Markup';
import { useTheme, type DSTheme } from '../theme/DSThemeProvider';
import {
  buildTextStyle,
  getBoldFontFamily,
  getItalicTextStyle,
  getTextDecorationLine,
  type ThemedTextStyleOptions,
} from './text-style';

interface Props extends MarkupProps, Omit<ThemedTextStyleOptions, 'shouldVerticalAlignCenter'> {}

/** Shows a text with markup: bold, italic, underline, strike, links and lists. */
export function DSRenderHtml({
  typography,
  color,
  isBold,
  isItalic,
  textAlign = 'left',
  textDecorationLine = 'none',
  ...props
}: Props) {
  const theme = useTheme();
  const styles = useMemo(
    () => ({
      textStyle: buildTextStyle(
        { typography, color, isBold, isItalic, textAlign, textDecorationLine },
        theme,
      ),
      maxFontSizeMultiplier: theme.typography.text[typography].maxSizeMultiplier,
      styleOfTag: (name: string, style: TextStyle) => styleOfTag(name, style, theme),
    }),
    [typography, color, isBold, isItalic, textAlign, textDecorationLine, theme],
  );
  return <Markup {...props} styles={styles} />;
}

function styleOfTag(
  name: string,
  { fontFamily = '', textDecorationLine }: TextStyle,
  { palette }: DSTheme,
): TextStyle | undefined {
  switch (name) {
    case 'bold':
    case 'strong':
      return { fontFamily: getBoldFontFamily(fontFamily) };
    case 'italic':
    case 'em':
      return getItalicTextStyle(fontFamily);
    case 'underline':
      return { textDecorationLine: getTextDecorationLine(textDecorationLine, 'underline') };
    case 'strike':
      return { textDecorationLine: getTextDecorationLine(textDecorationLine, 'line-through') };
    case 'a':
      return {
        color: palette.typography.accent,
        textDecorationLine: getTextDecorationLine(textDecorationLine, 'underline'),
      };
  }
}
