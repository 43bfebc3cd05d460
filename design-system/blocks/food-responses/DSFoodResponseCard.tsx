import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { FoodResponseType } from '~/domain/meal/food-responses';

import { DSText } from '../text/DSText';
import { useMeasureScale } from '../text/use-measure-scale';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { OptionalTouchable } from '../utils/OptionalTouchable';
import { getFeedbackType, getScoreLabelText } from './response-feedback';
import { FoodResponseIconMap, FoodResponseTitleV2Map } from './response-maps';

interface Props {
  /** If missing, the card isn't shown. */
  type?: FoodResponseType;
  score?: number | null;
  hasNoData?: boolean;
  isComingSoon?: boolean;
  onPress?: () => void;
  isActive?: boolean;
}

// Three cards of this width fit side by side on the narrowest phone.
const SMALLEST_WIDTH = 80;

/**
 * Shows how the member's body responds to a food, as a picture and a word. Let rows of these cards wrap,
 * because they get wider with large texts.
 */
export const DSFoodResponseCard = memo(function DSFoodResponseCard({
  type,
  score,
  hasNoData = false,
  isComingSoon = false,
  onPress,
  isActive = true,
}: Props) {
  const measureScale = useMeasureScale();
  if (!type) return null;

  const feedback = getFeedbackType(isComingSoon, hasNoData, score);
  const Drawing = FoodResponseIconMap[type][feedback];
  return (
    <OptionalTouchable
      onPress={onPress}
      style={[styles.card, { flexBasis: SMALLEST_WIDTH * measureScale }]}
      pressedStyle={styles.pressed}
    >
      <Drawing />
      <DSText
        testID="strengths-and-weaknesses-title"
        typography="p4Light"
        color={isActive ? 'textSecondary' : 'textTertiary'}
        textAlign="center"
        style={styles.title}
      >
        {FoodResponseTitleV2Map[type]}
      </DSText>
      <View style={(hasNoData || isComingSoon) && styles.pill}>
        <DSText
          testID="strengths-and-weaknesses-score-label"
          typography={isActive ? 'p3Regular' : 'p3Light'}
          color={isActive ? 'textPrimary' : 'textSecondary'}
          textAlign="center"
        >
          {getScoreLabelText(feedback)}
        </DSText>
      </View>
    </OptionalTouchable>
  );
});

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    flexGrow: 1,
    flexShrink: 1,
    padding: DSGrid[8],
    paddingBottom: DSGrid[16],
  },
  pressed: { opacity: 0.2 },
  title: { marginTop: DSGrid[8] },
  pill: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[4],
    marginTop: DSGrid[4],
    padding: DSGrid[4],
  },
});
