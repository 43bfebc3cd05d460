/** Units for amounts of food. The services use the same values. */
export const Unit = {
  grams: 'g',
  ounces: 'oz',
  millilitres: 'ml',
  fluidOunces: 'fl oz',
  pints: 'pt',
  usCups: 'us cup',
  usFluidOunces: 'us fl oz',
  usPints: 'us pt',
  usTeaspoon: 'us tsp',
  usTablespoon: 'us tbsp',
} as const;
export type Unit = (typeof Unit)[keyof typeof Unit];

/** Grams in one unit. For units of volume, this is the weight of water. */
export const GRAMS_IN: Readonly<Record<Unit, number>> = {
  g: 1,
  ml: 1,
  oz: 28.35,
  'fl oz': 28.41,
  pt: 568,
  'us cup': 240,
  'us fl oz': 29.57,
  'us pt': 473,
  'us tsp': 4.93,
  'us tbsp': 14.79,
};

/**
 * If false, the unit measures volume. Then `GRAMS_IN` is only right for foods that weigh as much as water.
 */
export const isWeight = (unit: Unit): boolean => unit === Unit.grams || unit === Unit.ounces;
