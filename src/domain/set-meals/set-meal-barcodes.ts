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

/** Adds the hyphen that is missing on some packs, but not in the food database: "MEAL22" gives "MEAL-22". */
export const formatSetMealBarcode = (scanned: string): string => scanned.replace(/MEAL(?=\d)/, 'MEAL-');
