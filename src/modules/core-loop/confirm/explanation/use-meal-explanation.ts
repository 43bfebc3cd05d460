import { useEffect, useEffectEvent, useState } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useCreateMealExplanationMutation } from '~/services/explanation/endpoints';
import type { ScoredMeal } from '~/services/scoring/types';
import { getRoundedScore } from '~/shared/scores/score-range';
import type { Ingredient } from '~/store/slices/food-in-edit-quantity';

import {
  createConfirmMealExplainerLoadedEvent,
  ExplanationRefreshReason,
} from '../../analytics/explainer-events';
import { generateMealExplanationRequest } from './explanation-request';
import { getRefetchReason, type ExplainedMeal } from './refetch-reason';

export interface MealToExplain {
  mealId?: string;
  mealName?: string;
  meal?: ScoredMeal;
  /** If false, the score doesn't include the latest change to the meal. */
  isScoreCurrent: boolean;
  ingredients: Ingredient[];
}

interface Question extends ExplainedMeal {
  reason: ExplanationRefreshReason;
  mealId: string;
  mealName?: string;
  meal: ScoredMeal;
}

interface State {
  explanation?: string;
  /** The request in progress. Only one runs at a time. */
  question?: Question;
  /** Number of completed requests after the first one. */
  refreshCount: number;
  /**
   * The meal of the last request. Kept even if that failed, so that the app doesn't repeat the same request.
   */
  last?: ExplainedMeal;
}

/** Loads an explanation of the meal's score, and a new one when the meal has changed enough. */
export function useMealExplanation({ mealId, mealName, meal, isScoreCurrent, ingredients }: MealToExplain) {
  const [createMealExplanation] = useCreateMealExplanationMutation();
  const [state, setState] = useState<State>({ refreshCount: 0 });
  const { question, refreshCount, last } = state;

  if (!question && isScoreCurrent && mealId && meal?.score !== undefined) {
    const { score } = meal;
    const reason = getRefetchReason(score, ingredients, last);
    if (reason) setState({ ...state, question: { reason, mealId, mealName, meal, score, ingredients } });
  }

  const explain = useEffectEvent(async ({ meal: scoredMeal, score, ...asked }: Question) => {
    try {
      const mealExplanationRequest = generateMealExplanationRequest({ ...scoredMeal, score }, asked);
      return (await createMealExplanation({ mealExplanationRequest })).data?.explanation;
    } catch (cause) {
      sentryService.captureException({
        title: 'Score explainer error',
        message: 'Error getting score explainer',
        cause,
        tags: { module: 'core-loop', feature: 'score explainer' },
      });
      return undefined;
    }
  });
  const settle = useEffectEvent((asked: Question, explanation: string | undefined) => {
    if (explanation !== undefined) {
      freemiumAnalyticsService.track(
        createConfirmMealExplainerLoadedEvent({
          refreshCount: refreshCount + 1,
          refreshReason: asked.reason,
          mealScore: getRoundedScore(asked.score),
          mealExplainerText: explanation,
          mealUpfClassification: asked.meal.upfClassification,
        }),
      );
    }
    const isRefresh = asked.reason !== ExplanationRefreshReason.FirstCall;
    setState({ explanation, refreshCount: refreshCount + Number(isRefresh), last: asked });
  });
  useEffect(() => {
    if (question) void explain(question).then((explanation) => settle(question, explanation));
  }, [question]);

  return {
    mealExplanation: state.explanation,
    isMealExplanationLoading: question !== undefined,
    mealExplanationRefreshCount: refreshCount,
  };
}
