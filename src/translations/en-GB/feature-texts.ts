import { britishNutrition } from './nutrition';

/** British texts of the features: one line a feature. */
export const britishFeatureTexts = { ...britishNutrition };
