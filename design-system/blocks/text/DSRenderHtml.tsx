import { useMemo } from 'react';
import type { TextStyle } from 'react-native';

import { Markup, type MarkupProps } from '../../markup/Markup';
import { DSColors } from '../tokens/colors';
import {
  buildTextStyle,
  getBoldFontFamily,
  getItalicTextStyle,
  getMaxFontSizeMultiplier,
  type TextStyleOptions,
} from './text-style';

interface Props extends MarkupProps, Omit<TextStyleOptions, 'shouldVerticalAlignCenter'> {}

/** Shows a text with markup: bold, italic, underline, strike, links and lists. */
export function DSRenderHtml({
  typography,
  color,
  isItalic,
  textAlign,
  textDecorationLine,
  ...props
}: Props) {
  const styles = useMemo(
    () => ({
      textStyle: buildTextStyle({ typography, color, isItalic, textAlign, textDecorationLine }),
      maxFontSizeMultiplier: getMaxFontSizeMultiplier(typography),
      styleOfTag,
    }),
    [typography, color, isItalic, textAlign, textDecorationLine],
  );
  return <Markup {...props} styles={styles} />;
}

function styleOfTag(name: string, { fontFamily = '' }: TextStyle): TextStyle | undefined {
  switch (name) {
    case 'bold':
    case 'strong':
      return { fontFamily: getBoldFontFamily(fontFamily) };
    case 'italic':
    case 'em':
      return getItalicTextStyle(fontFamily);
    case 'underline':
      return { textDecorationLine: 'underline' };
    case 'strike':
      return { textDecorationLine: 'line-through' };
    case 'a':
      return { color: DSColors.textLinkActive, textDecorationLine: 'underline' };
  }
}
