import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { calculateFeedbackType, RoundedScore, type FeedbackType } from '~/domain/scores/feedback-type';

import { DSText } from '../text/DSText';
import { useMeasureScale } from '../text/use-measure-scale';
import { DSBorderRadius } from '../tokens/spacing';
import { notEmpty } from '../utils/not-empty';
import { FeedbackIndicatorColorsMap, FeedbackTextColorsMap } from './feedback-colors';

/** Diameters in points. */
export const IndicatorSizes = { large: 32, medium: 28, normal: 12, small: 6, tiny: 3 } as const;

const numberStyles = {
  large: 'p3Regular',
  medium: 'p4Regular',
  normal: null,
  small: null,
  tiny: null,
} as const;

interface Props {
  size?: keyof typeof IndicatorSizes;
  score?: number | null;
  /** Decides the colour of the dot instead of `score`. */
  type?: FeedbackType;
  style?: StyleProp<ViewStyle>;
  /** If true, shows a grey dot when there is no score. Otherwise, shows nothing. */
  shouldDisplayNoneScore?: boolean;
}

/** A dot whose colour says how good a score is. The two largest sizes also contain the number. */
export function FoodScoreIndicator({
  size = 'normal',
  score,
  type,
  style,
  shouldDisplayNoneScore = false,
}: Props) {
  const measureScale = useMeasureScale();
  const scoreFeedback = calculateFeedbackType(score);
  const feedback = type ?? scoreFeedback;
  if (feedback === 'none' && !shouldDisplayNoneScore) return null;

  const typography = numberStyles[size];
  const diameter = IndicatorSizes[size] * (typography ? measureScale : 1);
  return (
    <View style={style}>
      <View
        testID="food-score-indicator"
        style={[
          styles.dot,
          { width: diameter, height: diameter, backgroundColor: FeedbackIndicatorColorsMap[feedback] },
        ]}
      >
        {typography && notEmpty(score) ? (
          <DSText
            typography={typography}
            color={FeedbackTextColorsMap[scoreFeedback]}
            textAlign="center"
            style={styles.number}
          >
            {RoundedScore(score)}
          </DSText>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dot: { borderRadius: DSBorderRadius.full, justifyContent: 'center' },
  number: { marginTop: 1 },
});
