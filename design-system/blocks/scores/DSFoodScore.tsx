import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { calculateFeedbackType, RoundedScore } from '~/domain/scores/feedback-type';

import { DSRow } from '../../base/DSRow';
import { DSSpacer } from '../../base/DSSpacer';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { notEmpty } from '../utils/not-empty';
import { FeedbackColorsMap } from './feedback-colors';

interface Props {
  score?: number | null;
  hasBackground?: boolean;
  /** Only has an effect with `hasBackground`. */
  hasOutline?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  testID?: string;
}

/** Shows a score and a dot whose colour says how good it is. Without a score, shows only the dot. */
export const DSFoodScore = memo(function DSFoodScore({
  score,
  hasBackground = false,
  hasOutline = false,
  ...accessibilityProps
}: Props) {
  const hasScore = notEmpty(score);
  return (
    <DSRow
      accessible
      accessibilityRole="text"
      {...accessibilityProps}
      style={[
        styles.badge,
        hasBackground && styles.background,
        hasBackground && hasScore && styles.backgroundOfNumber,
        hasBackground && hasOutline && styles.outline,
      ]}
    >
      {hasScore ? (
        <>
          <DSText typography="p3Light" shouldVerticalAlignCenter>
            {RoundedScore(score)}
          </DSText>
          <DSSpacer size={DSGrid[4]} orientation="row" />
        </>
      ) : null}
      <View style={[styles.dot, { backgroundColor: FeedbackColorsMap[calculateFeedbackType(score)] }]} />
    </DSRow>
  );
});

const styles = StyleSheet.create({
  badge: { alignItems: 'center', alignSelf: 'center' },
  background: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    padding: DSGrid[8],
  },
  backgroundOfNumber: { paddingVertical: DSGrid[4] },
  outline: { borderColor: DSColors.borderSecondary, borderWidth: 1 },
  dot: { borderRadius: DSBorderRadius[12], height: DSGrid[12], width: DSGrid[12] },
});
