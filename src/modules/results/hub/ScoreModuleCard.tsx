import { DSBorderRadius, DSColors, DSGrid, DSIcon, DSText, Touchable } from 'design-system';
import { useFontScale } from 'design-system/base/font-scale';
import {
  FeedbackIndicatorColorsMap,
  FeedbackTextColorsMap,
} from 'design-system/blocks/scores/feedback-colors';
import { StyleSheet, View } from 'react-native';

import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/results-playback';
import '~/translations/en/results-timeline';
import { t } from '~/translations/i18n';
import { formatDateLocale } from '~/utils/format-dates';
import { getRoundedScore } from '~/utils/quantities';

interface Props {
  title: string;
  /** Empty if there is no score. Missing until the app knows whether there is one. */
  feedbackText?: string;
  score?: number;
  testDate?: Date;
  isNewResults?: boolean;
  /** If false, the card is locked. */
  hasResults: boolean;
  /** True if the member still has to send something before the results can arrive. */
  isIncomplete?: boolean;
  onPress: () => void;
}

/** A card with the score of one result. Tapping it opens the result. */
export function ScoreModuleCard({
  title,
  feedbackText,
  score,
  testDate,
  isNewResults = false,
  hasResults,
  isIncomplete = false,
  onPress,
}: Props) {
  const when = hasResults ? <ScoreDateOrNewBadge isNewResults={isNewResults} testDate={testDate} /> : null;
  // With large fonts, the date goes below the title. Otherwise a long word like “microbiome” would be split.
  const isLarge = useFontScale() >= 1.5;
  return (
    <Touchable
      accessibilityRole="button"
      disabled={!hasResults}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      {hasResults ? (
        <ScoreModuleIndicator score={score} />
      ) : (
        <View style={styles.circle}>
          <DSIcon name="LockSquare" size="s" />
        </View>
      )}
      <View style={styles.texts}>
        <DSText typography="p2Regular">{title}</DSText>
        {hasResults && feedbackText === undefined ? null : (
          <DSText typography="p3Light" color="textSecondary">
            {(hasResults && feedbackText) ||
              t(
                isIncomplete
                  ? 'results-timeline.link-incomplete'
                  : 'results-playback.profile-page.coming-soon',
              )}
          </DSText>
        )}
        {isLarge ? <View style={styles.below}>{when}</View> : null}
      </View>
      {isLarge ? null : when}
      {hasResults ? <DSIcon name="ArrowRightSmallCentreAligned" size="xs" /> : null}
    </Touchable>
  );
}

function ScoreModuleIndicator({ score }: { score?: number }) {
  const band = calculateFeedbackType(score);
  return (
    <View style={[styles.circle, { backgroundColor: FeedbackIndicatorColorsMap[band] }]}>
      {band === 'none' ? (
        <DSIcon name="BigArrowRight" size="xs" />
      ) : (
        <DSText typography="p3Regular" color={FeedbackTextColorsMap[band]} maxFontSizeMultiplier={1.2}>
          {getRoundedScore(score)}
        </DSText>
      )}
    </View>
  );
}

function ScoreDateOrNewBadge({ isNewResults, testDate }: Pick<Props, 'isNewResults' | 'testDate'>) {
  if (isNewResults) {
    return (
      <View style={styles.badge}>
        <DSText typography="p4Regular">{t('results-playback.profile-page.new-results')}</DSText>
      </View>
    );
  }
  return testDate ? (
    <DSText typography="p4Light" color="textTertiary">
      {formatDateLocale(testDate, 'MMM yyyy')}
    </DSText>
  ) : null;
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    flexDirection: 'row',
    gap: DSGrid[12],
    minHeight: DSGrid[80],
    padding: DSGrid[16],
  },
  pressed: { backgroundColor: DSColors.surfaceQuaternary },
  circle: {
    alignItems: 'center',
    borderRadius: DSBorderRadius.full,
    height: DSGrid[32],
    justifyContent: 'center',
    width: DSGrid[32],
  },
  texts: { flex: 1, gap: DSGrid[2] },
  below: { flexDirection: 'row' },
  badge: {
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DSBorderRadius.full,
    paddingHorizontal: DSGrid[8],
    paddingVertical: DSGrid[2],
  },
});
