import { useSyncExternalStore } from 'react';
import { Dimensions, PixelRatio, Platform, StyleSheet, type StyleProp, type TextStyle } from 'react-native';

/**
 * How much larger than designed the member wants to read. A phone has its own setting and enlarges
 * texts by itself; a browser reports none, so there the app keeps one and enlarges texts here.
 */
const isPhone = Platform.OS !== 'web';

let browserScale = 1;
const listeners = new Set<() => void>();

export const getFontScale = () => (isPhone ? PixelRatio.getFontScale() : browserScale);

/** Has no effect on a phone, whose own setting counts. */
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

// What the browser shows until a font has arrived, or when it never does. Not every browser has emoji of its own.
const withFallback = (fontFamily: string) =>
  `${fontFamily}, Emoji, ${fontFamily.startsWith('Nantes') ? 'Georgia, serif' : 'System'}`;

const TITLE_SIZE = 24;
/**
 * No last line of a single word, which stands out in a title and between centred lines. The short form, `textWrap`,
 * would also let a text wrap that is kept to one line.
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

/** The style to hand to a platform text or text input, enlarged where the platform doesn't do it. */
export const useScaledTextStyle: typeof useBrowserTextStyle = isPhone
  ? (style) => style
  : useBrowserTextStyle;
