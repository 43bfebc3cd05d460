/** Cuisines that recipes can have as tags. */
export const allCuisines = [
  'american',
  'italian',
  'indian',
  'french',
  'hispanic',
  'asian',
  'mediterranean',
  'scottish',
] as const;
export type Cuisine = (typeof allCuisines)[number];
