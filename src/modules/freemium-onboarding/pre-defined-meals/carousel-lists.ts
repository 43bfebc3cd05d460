import { imageAssetUrls, type ServedMeal } from './pre-defined-meals';

export interface CarouselMeal extends ServedMeal {
  /** Position in the carousel, from 0. */
  id: number;
}

const shuffled = (meals: ServedMeal[]): CarouselMeal[] =>
  shuffleArray(meals).map((meal, id) => ({ ...meal, id }));

const {
  oatmeal,
  acai,
  avocadoToast,
  fruitSmoothie,
  trailMix,
  riceCakesWithPeanutButter,
  yoghurtWithBerries,
  granolaBar,
  turkeySandwich,
  chickenBurritoBowl,
  stirFry,
  chickenSalad,
} = imageAssetUrls;

// Shuffled once, when this file is loaded: members who come back find the meals in the same order.

export const variantBCarouselImages = shuffled([
  oatmeal,
  avocadoToast,
  fruitSmoothie,
  riceCakesWithPeanutButter,
  granolaBar,
  chickenBurritoBowl,
  chickenSalad,
  turkeySandwich,
]);
export const variantCBreakfastCarouselImages = shuffled([oatmeal, acai, avocadoToast, fruitSmoothie]);
export const variantCDinnerCarouselImages = shuffled([
  turkeySandwich,
  chickenBurritoBowl,
  stirFry,
  chickenSalad,
]);
export const variantCSnacksCarouselImages = shuffled([
  trailMix,
  riceCakesWithPeanutButter,
  yoghurtWithBerries,
  granolaBar,
]);

/** Returns a copy in random order. All orders are equally likely. */
export function shuffleArray<Item>(list: readonly Item[]): Item[] {
  const shuffled = [...list];
  for (let last = shuffled.length - 1; last > 0; last -= 1) {
    const other = Math.floor(Math.random() * (last + 1));
    [shuffled[last], shuffled[other]] = [shuffled[other]!, shuffled[last]!];
  }
  return shuffled;
}
