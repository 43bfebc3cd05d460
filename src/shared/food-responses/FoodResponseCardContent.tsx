import { DSBorderRadius, DSColors, DSGrid, DSText, FoodResponseIconMap } from 'design-system';
import { FoodResponseTitleV2Map } from 'design-system/blocks/food-responses/response-maps';
import { StyleSheet, View } from 'react-native';

import {
  FoodResponsesBreakdownFeedbackTypeMap,
  type FoodResponse,
  type FoodResponseBreakdownLabel,
  type FoodResponseType,
} from '~/domain/meal/food-responses';
import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/food-responses';
import { t } from '~/translations/i18n';

interface Props extends Pick<FoodResponse, 'rank' | 'score'> {
  type: FoodResponseType;
  variant?: 'active' | 'inactive';
  hasNoData?: boolean;
}

const feedbackOf = (rank: FoodResponse['rank']) =>
  FoodResponsesBreakdownFeedbackTypeMap[rank as FoodResponseBreakdownLabel];

/** Returns the drawing for a rank. Without a rank, and for "Average", the score decides. */
function chooseDrawing(rank: FoodResponse['rank'], score: FoodResponse['score']) {
  const feedback = feedbackOf(rank);
  return feedback && feedback !== 'average' ? feedback : calculateFeedbackType(score);
}

/** Shows the response to a food or meal as a drawing, with its name and rating. */
export function FoodResponseCardContent({ type, rank, score, variant = 'active', hasNoData = false }: Props) {
  const Drawing = FoodResponseIconMap[type][chooseDrawing(rank, score)];
  const isActive = variant === 'active';
  const feedback = feedbackOf(rank);
  return (
    <View style={styles.card}>
      <Drawing />
      <DSText
        testID="food-response-title"
        typography="p3Light"
        color={isActive ? 'textSecondary' : 'textTertiary'}
        textAlign="center"
        style={styles.title}
      >
        {FoodResponseTitleV2Map[type]}
      </DSText>
      {hasNoData ? (
        <View style={styles.noData}>
          <DSText testID="food-response-feedback-label" typography="p4Light" textAlign="center">
            {t('strength-and-weaknesses.feedback.no-data').toUpperCase()}
          </DSText>
        </View>
      ) : (
        <DSText
          testID="food-response-feedback-label"
          typography={isActive ? 'p3Regular' : 'p3Light'}
          color={isActive ? 'textPrimary' : 'textTertiary'}
          textAlign="center"
        >
          {feedback ? t(`strength-and-weaknesses.feedback.${feedback}`) : ''}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingBottom: DSGrid[8] },
  noData: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[4],
    marginTop: DSGrid[4],
    padding: DSGrid[4],
  },
  title: { marginBottom: DSGrid[2], marginTop: DSGrid[8] },
});
