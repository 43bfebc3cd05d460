import { StyleSheet, View } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';

import { FeedbackColorsMap } from '../scores/feedback-colors';
import { DSText } from '../text/DSText';
import { DSColors, type ColorRole } from '../tokens/colors';
import { GaugeRing } from './GaugeRing';
import { LONGEST_FILL } from './ring-geometry';

const sizes = {
  XXS: { radius: 20, score: 'p3Regular', label: null, thickness: 4 },
  XS: { radius: 32, score: 'lotaH6Regular', label: null, thickness: 6 },
  S: { radius: 40, score: 'nantesH4Light', label: null, thickness: 8 },
  M: { radius: 64, score: 'nantesH1Light', label: 'p4Regular', thickness: 8 },
  L: { radius: 80, score: 'nantesD3Light', label: 'p4Regular', thickness: 8 },
  XL: { radius: 108, score: 'nantesD2Light', label: 'p3Regular', thickness: 8 },
} as const;

// The ring doesn't grow with the member's font size. Its texts have room to grow by these factors.
const MAX_SCORE_GROWTH = 1.1;
const MAX_LABEL_GROWTH = 1.4;

interface Props {
  /** From 0 to 100. */
  score?: number | null;
  /** Shown below the score, but only in the sizes M, L and XL. */
  label?: string;
  size?: keyof typeof sizes;
  backgroundColor?: ColorRole;
  shouldHideScoreText?: boolean;
}

/** Shows a score as a ring that fills up. From 75, it is a filled disc. */
export function DSSemiCircularScore({
  score,
  label,
  size = 'L',
  backgroundColor = 'surfaceQuaternary',
  shouldHideScoreText = false,
}: Props) {
  const { radius, thickness, score: scoreStyle, label: labelStyle } = sizes[size];
  const side = 2 * radius;
  const color = FeedbackColorsMap[calculateFeedbackType(score)];
  const part = (score ?? 0) / 100;

  return (
    <View accessible accessibilityRole="text" style={{ width: side, height: side }}>
      <GaugeRing
        side={side}
        thickness={thickness}
        trackColor={DSColors[backgroundColor]}
        color={color}
        fill={Math.max(0, Math.min(part, LONGEST_FILL))}
      />
      {part >= LONGEST_FILL ? (
        <View style={[styles.over, { backgroundColor: color, borderRadius: radius }]} />
      ) : null}
      {shouldHideScoreText ? null : (
        <View style={[styles.over, styles.texts]}>
          <DSText typography={scoreStyle} maxFontSizeMultiplier={MAX_SCORE_GROWTH}>
            {part < 0 ? '-' : (score ?? '-')}
          </DSText>
          {labelStyle && label ? (
            <DSText typography={labelStyle} textAlign="center" maxFontSizeMultiplier={MAX_LABEL_GROWTH}>
              {label}
            </DSText>
          ) : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  over: StyleSheet.absoluteFill,
  texts: { alignItems: 'center', justifyContent: 'center' },
});
