import { DSGrid, Moving } from 'design-system';
import type { Motion } from 'design-system/motion/motion';
import { StyleSheet } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { getRoundedScore } from '~/shared/scores/score-range';
import { formatTakeawayCardText } from '~/shared/takeaway/format-takeaway-card-text';
import { TakeawayCard } from '~/shared/takeaway/TakeawayCard';

import {
  createConfirmMealExplainerTappedEvent,
  createMealExplainerFeedbackEvent,
} from '../../analytics/explainer-events';
import { useMealExplanation, type MealToExplain } from './use-meal-explanation';

/** Explains the meal's score. Hidden if there is no explanation and none is loading. */
export function MealExplanationSection(mealToExplain: MealToExplain) {
  const { mealId = '', mealName = '', meal, ingredients } = mealToExplain;
  const {
    mealExplanation = '',
    isMealExplanationLoading,
    mealExplanationRefreshCount: refreshCount,
  } = useMealExplanation(mealToExplain);
  if (ingredients.length === 0 || (!isMealExplanationLoading && !mealExplanation)) return null;

  const explainer = {
    refreshCount,
    mealScore: getRoundedScore(meal?.score ?? 0),
    mealExplainerText: mealExplanation,
  };
  const rate = (feedback: 'positive' | 'negative') => () =>
    freemiumAnalyticsService.track(
      createMealExplainerFeedbackEvent({ ...explainer, feedback, mealId, mealName }),
    );

  return (
    <Moving motion={fadeIn} style={styles.section}>
      <TakeawayCard
        text={formatTakeawayCardText(mealExplanation)}
        isLoading={isMealExplanationLoading}
        onExpand={() => freemiumAnalyticsService.track(createConfirmMealExplainerTappedEvent(explainer))}
        takeawayCardRating={{
          onPositiveFeedback: rate('positive'),
          onNegativeFeedback: rate('negative'),
          resetKey: `${mealId}-${refreshCount}`,
        }}
      />
    </Moving>
  );
}

const fadeIn: Motion = { opacity: [0, { to: 1, lasts: 100 }] };

const styles = StyleSheet.create({ section: { marginBottom: DSGrid[24] } });
