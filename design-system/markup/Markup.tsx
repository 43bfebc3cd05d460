import { cloneElement, useMemo, type ReactElement } from 'react';
import {
  Linking,
  StyleSheet,
  View,
  type StyleProp,
  type TextProps,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { HTMLExtractor, type MarkupStyles } from './HTMLExtractor';

export interface MarkupProps extends ViewProps {
  /** For every paragraph: its style, a line limit, a font-scale cap. */
  textNodeProps?: TextProps;
  onPressUrl?: (address: string) => void;
  /** Holds the result instead of a plain view. */
  Container?: ReactElement;
}

const openInBrowser = (address: string) => Linking.openURL(address);

/** Draws a text that carries markup, in the styles of the generation that asks for it. */
export function Markup({
  children,
  styles,
  textNodeProps,
  onPressUrl = openInBrowser,
  Container = <View />,
  ...containerProps
}: MarkupProps & {
  /** Parsed anew whenever it is another object. */
  styles: MarkupStyles;
}) {
  const extractor = useMemo(() => new HTMLExtractor(styles, onPressUrl), [styles, onPressUrl]);
  const content = useMemo(
    () => extractor.parseChildren(children, textNodeProps),
    [extractor, children, textNodeProps],
  );
  return cloneElement(Container, containerProps, content);
}

/** What of a text's own props goes to its paragraphs, and what to the view that holds them. */
export function useMarkupTextProps({
  style,
  numberOfLines,
  ellipsizeMode,
  allowFontScaling,
  maxFontSizeMultiplier,
  ...viewProps
}: TextProps) {
  const textNodeProps = useMemo(
    () => ({ style, numberOfLines, ellipsizeMode, allowFontScaling, maxFontSizeMultiplier }),
    [style, numberOfLines, ellipsizeMode, allowFontScaling, maxFontSizeMultiplier],
  );
  return { ...viewProps, style: placeOf(style), textNodeProps };
}

/** How the text takes its place among its neighbours is for its container to know, too. */
function placeOf(style: StyleProp<TextStyle>): ViewStyle {
  const {
    flex,
    flexGrow,
    flexShrink = 1,
    flexBasis,
    alignSelf,
    width,
    maxWidth,
  } = StyleSheet.flatten(style) ?? {};
  return { flex, flexGrow, flexShrink, flexBasis, alignSelf, width, maxWidth };
}
