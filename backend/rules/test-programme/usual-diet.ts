import { findFood } from '../../tables/foods.ts';
import { usualFoods } from '../../tables/usual-foods.ts';
import type { EatenFood } from '../scores/eaten-foods.ts';
import type { HealthAnswers } from './health-assessment.ts';

/** Returns what the member eats in a usual week. Empty if they haven't described their diet. */
export const usuallyEaten = (answers: HealthAnswers['answers'] = {}): EatenFood[] =>
  Object.entries(usualFoods).flatMap(([question, foods]) =>
    Object.entries(foods[String(answers[question])] ?? {}).map(([id, portions]) => {
      const food = findFood(id)!;
      return { food, grams: portions * food.portions[0]!.amount };
    }),
  );
