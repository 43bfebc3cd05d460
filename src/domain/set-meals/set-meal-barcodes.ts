export const SetMealBarcodesMuffins = [
  'MEAL-11',
  'MEAL-22',
  'MEAL-33',
  'MEAL-44',
  'MEAL-55',
  'MEAL-66',
  'MEAL-77',
] as const;

export const SetMealBarcodesCookies = ['MEAL-88', 'MEAL-99'] as const;

/** Some packs are printed without the hyphen that the food database knows them by. */
export const formatSetMealBarcode = (scanned: string): string => scanned.replace(/MEAL(?=\d)/, 'MEAL-');
