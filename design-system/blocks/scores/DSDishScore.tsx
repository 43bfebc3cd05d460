import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';

import { DSColumn } from '../../base/DSColumn';
import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { DSFoodScore } from './DSFoodScore';
import { getFeedbackAdvice } from './feedback-advice';

interface Props {
  score?: number | null;
  /** True while the dish is empty. */
  hasNothingToScore?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

/** Shows the score of one serving of a dish, with advice such as “Enjoy freely”. */
export const DSDishScore = memo(function DSDishScore({
  score,
  hasNothingToScore = false,
  accessibilityLabel,
  accessibilityHint,
}: Props) {
  const feedback = calculateFeedbackType(score);
  if (hasNothingToScore || feedback === 'none') {
    return (
      <DSRow style={styles.strip}>
        <DSText typography="p4Light" shouldVerticalAlignCenter style={styles.texts}>
          {getFeedbackAdvice(hasNothingToScore ? 'add-to-score' : 'none')}
        </DSText>
      </DSRow>
    );
  }
  return (
    <DSRow style={styles.strip}>
      <DSFoodScore
        score={score}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
      />
      <View style={styles.line} />
      <DSColumn style={styles.texts}>
        <DSText typography="p4Light">Per serving</DSText>
        <DSText typography="p3Regular">{getFeedbackAdvice(feedback)}</DSText>
      </DSColumn>
    </DSRow>
  );
});

const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[8],
  },
  line: {
    backgroundColor: DSColors.borderSecondary,
    height: DSGrid[24],
    marginHorizontal: DSGrid[12],
    width: 1,
  },
  texts: { flexShrink: 1 },
});
