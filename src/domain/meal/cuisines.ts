/** Kitchens of the world, as recipes name theirs among their tags. */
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
