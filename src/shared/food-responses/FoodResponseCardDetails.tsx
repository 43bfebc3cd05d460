import { DSDivider, DSGrid, DSIcon, DSRow, DSText } from 'design-system';
import { FoodScoreIndicator } from 'design-system/blocks/scores/FoodScoreIndicator';
import { Touchable } from 'design-system/base/Touchable';
import { StyleSheet, View } from 'react-native';

import {
  FoodResponsesBreakdownFeedbackTypeMap,
  type FoodResponse,
  type FoodResponseBreakdownLabel,
  type FoodResponseType,
} from '~/domain/meal/food-responses';
import type { NutritionRecord } from '~/domain/meal/meal-score';
import { calculateFeedbackType } from '~/domain/scores/feedback-type';
import '~/translations/en/food-responses';
import { t } from '~/translations/i18n';
import { getRoundedScore } from '~/utils/quantities';

import { listFactors } from './factors';
import type { ScoredItem } from './food-response-context';
import { FoodResponseFactorList } from './FoodResponseFactorList';

interface Props {
  type: FoodResponseType;
  data: FoodResponse;
  macros?: NutritionRecord;
  scoredItem: ScoredItem;
  onMoreInfoPress: () => void;
  hasReceivedAllResults: boolean;
}

function describeResponse(type: FoodResponseType, rank: string | null | undefined, scoredItem: ScoredItem) {
  const kind = FoodResponsesBreakdownFeedbackTypeMap[rank as FoodResponseBreakdownLabel];
  if (!kind || kind === 'average') return '';
  return t(`food-responses-card.description.${type}.${kind}`, {
    itemNameSingular: t(`food-responses-card.item-name.${scoredItem}.singular`),
    itemNamePlural: t(`food-responses-card.item-name.${scoredItem}.plural`),
  });
}

/** Explains one response in words, and lists the factors behind it. */
export function FoodResponseCardDetails({
  type,
  data,
  macros,
  scoredItem,
  onMoreInfoPress,
  hasReceivedAllResults,
}: Props) {
  const description = describeResponse(type, data.rank, scoredItem);
  const factors = listFactors(data, type, macros, hasReceivedAllResults);
  return (
    <View>
      {description ? (
        <DSText typography="p3Light" color="textSecondary">
          {description}
        </DSText>
      ) : null}
      <DSRow style={styles.row}>
        <DSText typography="p4Light" color="textTertiary" style={styles.note}>
          {t(`food-responses-card.normalization-info.${scoredItem}`)}
        </DSText>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('food-responses-card.normalization-info.accessibility-label')}
          hitSlop={DSGrid[16]}
          onPress={onMoreInfoPress}
        >
          <DSIcon name="Info" size="xs" />
        </Touchable>
      </DSRow>
      {data.relevant_person_display_score ? (
        <PersonScore type={type} score={data.relevant_person_display_score} />
      ) : null}
      <DSDivider color="surfaceTertiary" />
      {factors ? <FoodResponseFactorList factors={factors} macros={macros} /> : null}
    </View>
  );
}

/** Shows the member's own score for blood sugar, blood fat or gut health. */
function PersonScore({ type, score }: { type: FoodResponseType; score: number }) {
  const feedback = calculateFeedbackType(score);
  const verdict = feedback === 'none' ? '' : t(`food-responses-card.person-score-feedback.${feedback}`);
  return (
    <>
      <DSDivider color="surfaceTertiary" />
      <DSRow style={styles.row}>
        <DSIcon name="ProfileSimple" size="s" />
        <DSText typography="p3Light">{t(`food-responses-card.person-score-label.${type}`)}</DSText>
        <DSText typography="p3Light" textAlign="right" style={styles.note}>
          {`${verdict} (${getRoundedScore(score)})`}
        </DSText>
        <FoodScoreIndicator size="small" score={score} />
      </DSRow>
    </>
  );
}

const styles = StyleSheet.create({
  note: { flex: 1 },
  row: { alignItems: 'center', gap: DSGrid[8], marginVertical: DSGrid[16] },
});
