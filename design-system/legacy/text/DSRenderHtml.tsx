import { cloneElement, useMemo, type ReactElement } from 'react';
import { Linking, View, type TextProps, type TextStyle, type ViewProps } from 'react-native';

import { HTMLExtractor } from '../../markup/HTMLExtractor';
import { DSColors } from '../tokens/colors';
import {
  buildTextStyle,
  DEFAULT_MAX_FONT_SIZE_MULTIPLIER,
  getBoldFontFamily,
  getItalicTextStyle,
  type TextStyleOptions,
} from './text-style';

interface Props extends ViewProps, Omit<TextStyleOptions, 'shouldVerticalAlignCenter'> {
  /** For every paragraph: its style, a line limit, a font-scale cap. */
  textNodeProps?: TextProps;
  onPressUrl?: (address: string) => void;
  /** Holds the result instead of a plain view. */
  Container?: ReactElement;
}

const openInBrowser = (address: string) => Linking.openURL(address);

/** Draws a text that carries markup: bold, italic, underline, strike, links and lists. */
export function DSRenderHtml({
  children,
  typography,
  color,
  isItalic,
  textAlign,
  textDecorationLine,
  textNodeProps,
  onPressUrl = openInBrowser,
  Container = <View />,
  ...containerProps
}: Props) {
  const extractor = useMemo(
    () =>
      new HTMLExtractor({
        onPressHyperlink: onPressUrl,
        textStyle: buildTextStyle({ typography, color, isItalic, textAlign, textDecorationLine }),
        maxFontSizeMultiplier: DEFAULT_MAX_FONT_SIZE_MULTIPLIER,
        styleOfTag,
      }),
    [onPressUrl, typography, color, isItalic, textAlign, textDecorationLine],
  );
  const content = useMemo(
    () => extractor.parseChildren(children, textNodeProps),
    [extractor, children, textNodeProps],
  );

  return cloneElement(Container, containerProps, content);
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
