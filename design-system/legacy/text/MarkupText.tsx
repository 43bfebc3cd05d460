import { useMemo } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { DSRenderHtml } from './DSRenderHtml';
import type { DSTextProps } from './DSText';
import { DEFAULT_MAX_FONT_SIZE_MULTIPLIER } from './text-style';

/** A `DSText` that reads its children as markup. */
export function MarkupText({
  style,
  numberOfLines,
  ellipsizeMode,
  allowFontScaling,
  maxFontSizeMultiplier = DEFAULT_MAX_FONT_SIZE_MULTIPLIER,
  ...props
}: DSTextProps) {
  const textNodeProps = useMemo(
    () => ({ style, numberOfLines, ellipsizeMode, allowFontScaling, maxFontSizeMultiplier }),
    [style, numberOfLines, ellipsizeMode, allowFontScaling, maxFontSizeMultiplier],
  );
  return <DSRenderHtml {...props} style={placeOf(style)} textNodeProps={textNodeProps} />;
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
