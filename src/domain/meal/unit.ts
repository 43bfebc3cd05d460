/** What an amount of food is counted in. The texts are the services' own. */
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
