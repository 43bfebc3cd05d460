import { britishNutrition } from './nutrition';
import { britishRewards } from './rewards';

/** British texts of the features: one line a feature. */
export const britishFeatureTexts = { ...britishNutrition, ...britishRewards };
