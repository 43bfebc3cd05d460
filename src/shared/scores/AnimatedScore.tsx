import { DSBorderRadius, DSColors, DSGrid, DSRow, DSText } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { getFeedbackAdvice } from 'design-system/blocks/scores/feedback-advice';
import { FeedbackColorsMap } from 'design-system/blocks/scores/feedback-colors';
import { Animated, StyleSheet, View } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/recipe-details';
import { t } from '~/translations/i18n';
import { getRoundedScore } from '~/utils/quantities';

interface Props {
  score: number;
  imageHeight: number;
  scrollY: ScrollOffset;
  hasItemsToScore: boolean;
  /** If true, says that the score is for one portion. */
  isForOnePortion?: boolean;
  /** If true, an asterisk shows that a part couldn't be scored. */
  isPartial?: boolean;
}

/** Shows the score on the picture at the top of a screen. Fades out when the screen scrolls. */
export function AnimatedScore({
  score,
  imageHeight,
  scrollY,
  hasItemsToScore,
  isForOnePortion = false,
  isPartial = false,
}: Props) {
  const isAllowed = useAppSelector(selectShouldShowFoodScores);
  const opacity = scrollY.interpolate({
    inputRange: [0, imageHeight / 4, imageHeight / 3, imageHeight / 2],
    outputRange: [1, 0.5, 0.2, 0],
    extrapolate: 'clamp',
  });
  const feedback = calculateFeedbackType(score);

  if (hasItemsToScore && !isAllowed) return null;
  return (
    <Animated.View style={[styles.pill, { opacity }]}>
      {hasItemsToScore ? (
        <DSRow style={styles.row}>
          <DSText typography="p2Regular">{`${getRoundedScore(score)}${isPartial ? '*' : ''}`}</DSText>
          <View style={[styles.dot, { backgroundColor: FeedbackColorsMap[feedback] }]} />
          <View style={styles.texts}>
            {isForOnePortion ? (
              <DSText typography="p4Light" maxFontSizeMultiplier={LARGEST_SCALE}>
                {t('recipe-details.per-portion')}
              </DSText>
            ) : null}
            <DSText typography="p3Regular" maxFontSizeMultiplier={LARGEST_SCALE}>
              {feedback === 'none' ? '' : getFeedbackAdvice(feedback)}
            </DSText>
          </View>
        </DSRow>
      ) : (
        <DSText typography="p3Regular">{t('recipe-details.not-score-yet')}</DSText>
      )}
    </Animated.View>
  );
}

/**
 * Largest font scale. On some screens, there is little space on the picture, and a button beside the score.
 */
const LARGEST_SCALE = 1.5;

const styles = StyleSheet.create({
  dot: { borderRadius: DSBorderRadius.full, height: DSGrid[16], width: DSGrid[16] },
  pill: {
    alignSelf: 'flex-start',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[8],
  },
  row: { alignItems: 'center', gap: DSGrid[8] },
  texts: { flexShrink: 1 },
});
