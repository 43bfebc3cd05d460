import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSSpacer } from '../../base/DSSpacer';
import { DSText } from '../text/DSText';
import { DEFAULT_MAX_FONT_SIZE_MULTIPLIER, type DSTextDecorationLine } from '../text/text-style';
import { useMeasureScale } from '../text/use-measure-scale';
import { DSColors, type ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import type { TypographyName } from '../tokens/typography';

interface Props {
  isBusy: boolean;
  /** Shown beside the spinner. */
  busyText?: string;
  color: ColorRole;
  typography: TypographyName;
  maxFontSizeMultiplier?: number;
  text?: string;
  textDecorationLine?: DSTextDecorationLine;
  textIconSpacing?: number;
  iconName?: IconName;
  iconPosition?: 'left' | 'right';
}

/** In milliseconds. If the work is done sooner, there is no spinner: it would only flash. */
const MOMENT_MS = 150;

/** Whether something has been busy for `limit` milliseconds, and still is. */
export function useTakesLong(isBusy: boolean, limit: number) {
  const [takesLong, setTakesLong] = useState(false);
  useEffect(() => {
    if (!isBusy) return;
    const timer = setTimeout(() => setTakesLong(true), limit);
    return () => {
      clearTimeout(timer);
      setTakesLong(false);
    };
  }, [isBusy, limit]);
  return takesLong;
}

/** Shows the text and icon of a button, or a spinner while the button is busy. */
export function ButtonContent({
  isBusy,
  busyText,
  color,
  typography,
  maxFontSizeMultiplier = DEFAULT_MAX_FONT_SIZE_MULTIPLIER,
  text,
  textDecorationLine,
  textIconSpacing = DSGrid[8],
  iconName,
  iconPosition = 'left',
}: Props) {
  const isAtWork = useTakesLong(isBusy, MOMENT_MS);
  const isEnlarged = useMeasureScale() > 1;
  return (
    <>
      {/* Only hidden while the spinner is shown, not removed, so that the button keeps its size. */}
      <View style={[styles.content, iconPosition === 'right' && styles.iconLast, isAtWork && styles.hidden]}>
        {iconName ? <DSIcon name={iconName} size="s" color={color} /> : null}
        {text && iconName ? <DSSpacer size={textIconSpacing} orientation="row" /> : null}
        {text ? (
          <DSText
            typography={typography}
            color={color}
            textDecorationLine={textDecorationLine}
            textAlign="center"
            numberOfLines={isEnlarged ? 2 : 1}
            maxFontSizeMultiplier={maxFontSizeMultiplier}
            shouldVerticalAlignCenter
            style={styles.text}
          >
            {text}
          </DSText>
        ) : null}
      </View>
      {isAtWork ? (
        <View style={styles.spinner}>
          <ActivityIndicator color={DSColors[color]} />
          {busyText ? (
            <DSText
              typography={typography}
              color={color}
              numberOfLines={1}
              maxFontSizeMultiplier={maxFontSizeMultiplier}
              style={styles.text}
            >
              {busyText}
            </DSText>
          ) : null}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center', maxWidth: '100%' },
  iconLast: { flexDirection: 'row-reverse' },
  hidden: { opacity: 0 },
  spinner: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: DSGrid[8],
    justifyContent: 'center',
    minHeight: DSGrid[24],
    position: 'absolute',
  },
  text: { flexShrink: 1 },
});
