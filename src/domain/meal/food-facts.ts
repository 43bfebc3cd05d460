/** Facts that the app shows about a food, besides its score. */
export const FoodFactType = {
  GutBooster: 'GutBooster',
  GutPenalty: 'GutPenalty',
  ProcessingLevel: 'ProcessingLevel',
  Salt: 'Salt',
  Sugar: 'Sugar',
  Protein: 'Protein',
  Fibre: 'Fibre',
  FatQuality: 'FatQuality',
  GI: 'GI',
} as const;
export type FoodFactType = (typeof FoodFactType)[keyof typeof FoodFactType];

export const FoodFactItemRank = {
  INVALID: 'Invalid',
  BAD: 'Bad',
  POOR: 'Poor',
  AVERAGE: 'Average',
  GOOD: 'Good',
  EXCELLENT: 'Excellent',
} as const;
export type FoodFactItemRank = (typeof FoodFactItemRank)[keyof typeof FoodFactItemRank];

export const ProcessingLevel = {
  UltraProcessed: 'UltraProcessed',
  Processed: 'Processed',
  Unprocessed: 'Unprocessed',
} as const;
export type ProcessingLevel = (typeof ProcessingLevel)[keyof typeof ProcessingLevel];

/** The amount of food that the nutrition values refer to. */
export const FoodNutritionUnit = {
  GRAMS: 'PER_100_GRAMS',
  ML: 'PER_100_ML',
  PORTION: 'PER_PORTION',
} as const;
export type FoodNutritionUnit = (typeof FoodNutritionUnit)[keyof typeof FoodNutritionUnit];

/** The food fact that shows each category of a score's factors. */
export const FactorCategoryToFoodFactType: Readonly<Record<string, FoodFactType>> = {
  protein: FoodFactType.Protein,
  fat_quality: FoodFactType.FatQuality,
  salt: FoodFactType.Salt,
  gi: FoodFactType.GI,
  sugar: FoodFactType.Sugar,
  fibre: FoodFactType.Fibre,
  processing: FoodFactType.ProcessingLevel,
  fruit: FoodFactType.GutBooster,
  vegetable: FoodFactType.GutBooster,
  fermentation: FoodFactType.GutBooster,
  dark_chocolate: FoodFactType.GutBooster,
  booster_label: FoodFactType.GutBooster,
  meat: FoodFactType.GutPenalty,
};

export interface FoodFact {
  type: FoodFactType;
  category: string;
  rank: FoodFactItemRank;
}
