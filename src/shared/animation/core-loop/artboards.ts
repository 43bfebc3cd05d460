import type { Artboard } from '../artboard';
import type { ArtboardName } from '../names';
import { beanCounter } from './bean-counter';
import { beanJar } from './bean-jar';
import { edgeGlow } from './edge-glow';
import { ingredientFeedback } from './ingredient-feedback';
import { mealScoreFeedback } from './meal-score-feedback';
import { mealScoreWave } from './meal-score-wave';
import { streakFeedback } from './streak-feedback';

export const coreLoopArtboards: { [name in ArtboardName]?: Artboard } = {
  StreakFeedback: streakFeedback,
  IngredientFeedback: ingredientFeedback,
  MealScoreFeedback: mealScoreFeedback,
  MealScoreWave: mealScoreWave,
  BeanCounter: beanCounter,
  EdgeGlow: edgeGlow,
  BeanJar: beanJar,
};
