import {
  DSBorderRadius,
  DSColors,
  DSFoodResponseCard,
  DSGrid,
  DSIcon,
  DSRow,
  DSText,
  Touchable,
} from 'design-system';
import { getFeedbackAdvice } from 'design-system/blocks/scores/feedback-advice';
import { getScoreConfidenceIconName } from 'design-system/blocks/scores/score-confidence';
import { StyleSheet, View } from 'react-native';

import type { Food } from '~/domain/meal/food';
import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import type { FoodScoreRecord } from '~/services/monolith/foods';
import { openUrlInAppBrowser, PushableBrowserOptions } from '~/shared/browser/open-url';
import { Loaded, type Query } from '~/shared/lists/Loaded';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';
import '~/translations/en/food-details';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { ExternalUrls } from '~/utils/external-urls';

interface Props {
  food: Food;
  score: Query<FoodScoreRecord>;
}

/** Shows the name of a food, its score, and how the member's body responds to it. */
export function InfoSection({ food, score: query }: Props) {
  const canShowScores = useAppSelector(selectShouldShowFoodScores);
  const score = query.currentData;
  return (
    <View style={styles.section}>
      <DSText typography="lotaH6Regular" accessibilityRole="header">
        {food.name}
      </DSText>
      {canShowScores ? (
        <Loaded query={query} isPart placeholder={<DSRow style={styles.line} />}>
          {(known) => <ScoreLine score={known} />}
        </Loaded>
      ) : null}
      <ConfidenceLine confidence={food.food_confidence} />
      {canShowScores && !score ? null : (
        <>
          <DSText typography="p1Regular" accessibilityRole="header" style={styles.impact}>
            {t('food-details.info-section.impact-title')}
          </DSText>
          <DSRow style={styles.responses}>
            {responses.map(({ type, field }) => (
              <DSFoodResponseCard
                key={type}
                type={type}
                isComingSoon={!canShowScores}
                score={score?.[field]?.score}
                hasNoData={score?.[field]?.score === null}
              />
            ))}
          </DSRow>
        </>
      )}
    </View>
  );
}

const responses = [
  { type: 'blood-sugar', field: 'glucose_response' },
  { type: 'blood-fat', field: 'fat_response' },
  { type: 'gut-health', field: 'microbiome_response' },
] as const;

function ScoreLine({ score }: { score: FoodScoreRecord }) {
  const value = score.score;
  if (typeof value !== 'number') {
    return <DSText typography="p2Light">{t('search-screen.no-score')}</DSText>;
  }
  const feedback = calculateFeedbackType(value);
  const advice = score.info_tab === 'ALCOHOL' ? 'alcohol' : feedback;
  return (
    <DSRow style={styles.line}>
      <View style={[styles.dot, { backgroundColor: DSColors[dotColors[feedback]] }]} />
      <DSText typography="p1Regular">{Math.round(value)}</DSText>
      <DSText typography="p2Light">{getFeedbackAdvice(advice)}</DSText>
    </DSRow>
  );
}

const dotColors = {
  excellent: 'scoresExcellent',
  good: 'scoresGood',
  poor: 'scoresPoor',
  bad: 'scoresBad',
  none: 'surfaceSecondary',
} as const;

/** Shows how far the food's data has been verified. Opens an explanation when it is pressed. */
function ConfidenceLine({ confidence }: { confidence?: string }) {
  const iconName = getScoreConfidenceIconName(confidence);
  const level = confidence === 'high' || confidence === 'medium' ? confidence : 'low';
  return (
    <Touchable
      accessibilityRole="link"
      onPress={() => void openUrlInAppBrowser(ExternalUrls.ScoreConfidenceInfo, PushableBrowserOptions)}
      style={styles.line}
    >
      {iconName ? <DSIcon name={iconName} size="s" /> : null}
      <DSText typography="p3Light" isMarkdownEnabled style={styles.text}>
        {t(`macros-card.${level}-confidence`)}
      </DSText>
      <DSIcon name="QuestionMarkCircle" size="s" color="borderPrimary" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  dot: { borderRadius: DSBorderRadius.full, height: DSGrid[16], width: DSGrid[16] },
  impact: { marginTop: DSGrid[8] },
  line: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8] },
  responses: { flexWrap: 'wrap', gap: DSGrid[8], justifyContent: 'space-evenly' },
  section: { gap: DSGrid[16], paddingTop: DSGrid[40] },
  text: { flex: 1 },
});
