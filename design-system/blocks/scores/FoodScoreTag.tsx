import { StyleSheet, View } from 'react-native';

import { calculateFeedbackType, RoundedScore } from '~/domain/scores/feedback-type';

import { DSText } from '../text/DSText';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { DSTypography } from '../tokens/typography';
import { notEmpty } from '../utils/not-empty';
import { FeedbackColorsMap, FeedbackTextColorsMap } from './feedback-colors';

export const LabelTypographies = {
  normal: 'lotaH6Regular',
  compact: 'p3Regular',
  tiny: 'p3Regular',
} as const;

interface Props {
  type?: keyof typeof LabelTypographies;
  score?: number | null;
  /** If true, adds an asterisk, which refers to a note elsewhere on the screen. */
  showAsterisk?: boolean;
}

/** Shows a score on a background whose colour says how good it is. */
export function FoodScoreTag({ type = 'normal', score, showAsterisk = false }: Props) {
  const feedback = calculateFeedbackType(score);
  const typography = LabelTypographies[type];
  // Without this, an empty text would have no height in browsers.
  const minHeight = DSTypography[typography].lineHeight + 2 * DSGrid[4];
  return (
    <View testID="food-score-tag" style={[styles.tag, { backgroundColor: FeedbackColorsMap[feedback] }]}>
      <DSText
        testID="food-score-tag-label"
        typography={typography}
        color={FeedbackTextColorsMap[feedback]}
        style={[styles.label, type === 'tiny' && styles.tinyLabel, { minHeight }]}
      >
        {notEmpty(score) ? `${RoundedScore(score)}${showAsterisk ? '*' : ''}` : ''}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { alignSelf: 'flex-start', borderRadius: DSBorderRadius[8], overflow: 'hidden' },
  label: { paddingHorizontal: DSGrid[16], paddingVertical: DSGrid[4] },
  tinyLabel: { paddingHorizontal: DSGrid[12] },
});
