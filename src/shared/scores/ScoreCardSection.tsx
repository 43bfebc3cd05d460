import { DSGrid, DSSpacer } from 'design-system';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import type { UPFClassification } from '~/domain/meal/upf-classification';
import type { ImageSource } from '~/store/slices/core-loop';

import { createConfirmScreenTappedEvent } from './confirm-screen-tapped-event';
import { ScoreCard, ScoreCardType } from './ScoreCard';

interface Props {
  mealScoreValue?: number;
  isScoreAwaited?: boolean;
  mealUPFClassification?: UPFClassification;
  shouldShowUPFClassification?: boolean;
  imageSource?: ImageSource;
  /** The scored foods. If there is more than one, the card calls the score that of a meal. */
  ingredients?: readonly unknown[];
  shouldPushConfirmScreenOnNavigation?: boolean;
}

/** Shows the score card of a meal on its screen. */
export function ScoreCardSection({
  mealScoreValue,
  isScoreAwaited,
  mealUPFClassification,
  shouldShowUPFClassification,
  imageSource,
  ingredients = [],
  shouldPushConfirmScreenOnNavigation,
}: Props) {
  return (
    <>
      <ScoreCard
        score={mealScoreValue}
        isLoading={isScoreAwaited}
        type={ingredients.length > 1 ? ScoreCardType.MEAL : ScoreCardType.FOOD}
        upfClassification={mealUPFClassification}
        shouldShowUPFClassification={shouldShowUPFClassification}
        shouldPushConfirmScreenOnNavigation={shouldPushConfirmScreenOnNavigation}
        trackMealScoreTapped={() =>
          freemiumAnalyticsService.track(createConfirmScreenTappedEvent('Score', imageSource))
        }
      />
      <DSSpacer size={DSGrid[16]} orientation="column" />
    </>
  );
}
