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
  /** Props of every paragraph, such as its style or `numberOfLines`. */
  textNodeProps?: TextProps;
  onPressUrl?: (address: string) => void;
  /** Element that contains the result. Default: a `View`. */
  Container?: ReactElement;
}

const openInBrowser = (address: string) => Linking.openURL(address);

/** Shows a text with markup, such as bold words, links and lists. */
export function Markup({
  children,
  styles,
  textNodeProps,
  onPressUrl = openInBrowser,
  Container = <View />,
  ...containerProps
}: MarkupProps & {
  /** Memoize this object: when it changes, the text is parsed again. */
  styles: MarkupStyles;
}) {
  const extractor = useMemo(() => new HTMLExtractor(styles, onPressUrl), [styles, onPressUrl]);
  const content = useMemo(
    () => extractor.parseChildren(children, textNodeProps),
    [extractor, children, textNodeProps],
  );
  return cloneElement(Container, containerProps, content);
}

/**
 * Splits the props of a text: `textNodeProps` are for its paragraphs, the others for the view around them.
 */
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

/** Returns the layout styles of a text. The container around the text needs them, too. */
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
