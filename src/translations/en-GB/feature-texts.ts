import { britishNutrition } from './nutrition';
import { britishRewards } from './rewards';
import { britishScoreExplanation } from './score-explanation';

/** British texts of the features: one line a feature. */
export const britishFeatureTexts = { ...britishNutrition, ...britishRewards, ...britishScoreExplanation };
