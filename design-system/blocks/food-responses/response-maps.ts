import type { ComponentType } from 'react';

import type { FoodResponseType } from '~/domain/meal/food-responses';
import type { ScoreFeedbackType } from '~/domain/scores/feedback-type';

import {
  FoodBloodFatBad,
  FoodBloodFatExcellent,
  FoodBloodFatGood,
  FoodBloodFatNoData,
  FoodBloodFatNoImpact,
  FoodBloodFatPoor,
  FoodBloodSugarBad,
  FoodBloodSugarExcellent,
  FoodBloodSugarGood,
  FoodBloodSugarNoData,
  FoodBloodSugarNoImpact,
  FoodBloodSugarPoor,
  GutHealthBad,
  GutHealthExcellent,
  GutHealthGood,
  GutHealthNoData,
  GutHealthNoImpact,
  GutHealthPoor,
} from './drawings';

/** The rating of a response to a food, or the reason why there is none. */
export type FoodResponseState = ScoreFeedbackType | 'coming-soon' | 'no-data';

export const FoodResponseTitleV2Map: Record<FoodResponseType, string> = {
  'blood-sugar': 'Blood sugar',
  'blood-fat': 'Blood fat',
  'gut-health': 'Gut health',
};

export const FoodResponseIconMap: Record<FoodResponseType, Record<FoodResponseState, ComponentType>> = {
  'blood-sugar': {
    'coming-soon': FoodBloodSugarNoData,
    'no-data': FoodBloodSugarNoData,
    none: FoodBloodSugarNoImpact,
    bad: FoodBloodSugarBad,
    poor: FoodBloodSugarPoor,
    good: FoodBloodSugarGood,
    excellent: FoodBloodSugarExcellent,
  },
  'blood-fat': {
    'coming-soon': FoodBloodFatNoData,
    'no-data': FoodBloodFatNoData,
    none: FoodBloodFatNoImpact,
    bad: FoodBloodFatBad,
    poor: FoodBloodFatPoor,
    good: FoodBloodFatGood,
    excellent: FoodBloodFatExcellent,
  },
  'gut-health': {
    'coming-soon': GutHealthNoData,
    'no-data': GutHealthNoData,
    none: GutHealthNoImpact,
    bad: GutHealthBad,
    poor: GutHealthPoor,
    good: GutHealthGood,
    excellent: GutHealthExcellent,
  },
};
