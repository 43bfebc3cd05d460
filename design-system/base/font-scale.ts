import { useSyncExternalStore } from 'react';
import { Dimensions, PixelRatio, Platform, StyleSheet, type StyleProp, type TextStyle } from 'react-native';

/**
 * Phones have a setting for the font size, and enlarge texts themselves. Browsers report no such setting.
 * There, the functions below enlarge texts by the scale from `setFontScale`, which only tests and the gallery
 * call.
 */
const isPhone = Platform.OS !== 'web';

let browserScale = 1;
const listeners = new Set<() => void>();

export const getFontScale = () => (isPhone ? PixelRatio.getFontScale() : browserScale);

/** Has no effect on phones, which use their own setting. */
export function setFontScale(scale: number) {
  browserScale = scale;
  for (const listener of listeners) listener();
}

export function subscribeToFontScale(listener: () => void) {
  if (isPhone) {
    const subscription = Dimensions.addEventListener('change', listener);
    return () => subscription.remove();
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useFontScale = () => useSyncExternalStore(subscribeToFontScale, getFontScale, getFontScale);

// Adds fonts that the browser uses until `fontFamily` has loaded, or if it never does. `Emoji` helps browsers
// that have no emoji of their own.
const withFallback = (fontFamily: string) =>
  `${fontFamily}, Emoji, ${fontFamily.startsWith('Nantes') ? 'Georgia, serif' : 'System'}`;

const TITLE_SIZE = 24;
/**
 * Balances the lines of titles and centred texts, so that the last one isn't a single word. The short form,
 * `textWrap`, would also let texts wrap that are limited to one line.
 */
const evenLines = { textWrapStyle: 'balance' } as TextStyle;

interface ScalingProps {
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number | null;
}

function useBrowserTextStyle(
  style: StyleProp<TextStyle>,
  { allowFontScaling = true, maxFontSizeMultiplier }: ScalingProps,
): StyleProp<TextStyle> {
  const fontScale = useFontScale();
  const scale = allowFontScaling ? Math.min(fontScale, maxFontSizeMultiplier || Infinity) : 1;
  const { fontFamily, fontSize, lineHeight, ...others } = StyleSheet.flatten(style) ?? {};
  return {
    ...others,
    ...((others.textAlign === 'center' || (fontSize && fontSize >= TITLE_SIZE)) && evenLines),
    ...(fontFamily && { fontFamily: withFallback(fontFamily) }),
    ...(fontSize && { fontSize: fontSize * scale }),
    ...(lineHeight && { lineHeight: lineHeight * scale }),
  };
}

/** Returns the style for a `Text` or `TextInput` of the platform. In browsers, it enlarges the font. */
export const useScaledTextStyle: typeof useBrowserTextStyle = isPhone
  ? (style) => style
  : useBrowserTextStyle;
