import type { ImageSourcePropType } from 'react-native';

import { settings } from '~/platform/settings';
import { onboardingImages } from '~/shared/onboarding/onboarding-images';
import { nameTable } from '~/utils/name-table';

/** Example meals, for newcomers who want to try the app without food of their own. */
export const PreDefinedMeals = nameTable(
  'STUFFED_PEPPERS',
  'CHICKEN_POKE',
  'GRILLED_HALLOUMI',
  'OATMEAL',
  'ACAI',
  'AVOCADO_TOAST',
  'FRUIT_SMOOTHIE',
  'TRAIL_MIX',
  'RICE_CAKES_WITH_PEANUT_BUTTER',
  'YOGHURT_WITH_BERRIES',
  'GRANOLA_BAR',
  'TURKEY_SANDWICH',
  'CHICKEN_BURRITO_BOWL',
  'STIR_FRY',
  'CHICKEN_CAESAR_SALAD',
);
export type PreDefinedMeal = keyof typeof PreDefinedMeals;

const servedMeal = (key: PreDefinedMeal, title: string) => {
  const file = key.toLowerCase().replaceAll('_', '-');
  return { key, title, imageUrl: `${settings.cmsHost}/pictures/pre-defined-meals/${file}.jpeg` };
};
export type ServedMeal = ReturnType<typeof servedMeal>;

/**
 * Meals whose pictures are downloaded. The app recognises them like any photo, so each picture must match its
 * title.
 */
export const imageAssetUrls = {
  oatmeal: servedMeal('OATMEAL', 'Oatmeal with maple syrup, seeds & fruit'),
  acai: servedMeal('ACAI', 'Açai bowl w/ banana & muesli'),
  avocadoToast: servedMeal('AVOCADO_TOAST', 'Avocado toast w/ egg & spinach'),
  fruitSmoothie: servedMeal('FRUIT_SMOOTHIE', 'Fruit smoothie'),
  trailMix: servedMeal('TRAIL_MIX', 'Trail mix with dried fruit and chocolate'),
  riceCakesWithPeanutButter: servedMeal(
    'RICE_CAKES_WITH_PEANUT_BUTTER',
    'Rice cakes with peanut butter & jam',
  ),
  yoghurtWithBerries: servedMeal('YOGHURT_WITH_BERRIES', 'Low-fat flavoured yoghurt w/berries'),
  granolaBar: servedMeal('GRANOLA_BAR', 'Cranberry, raisins, oats granola bar'),
  turkeySandwich: servedMeal('TURKEY_SANDWICH', 'Turkey sandwich on whole-wheat bread'),
  chickenBurritoBowl: servedMeal('CHICKEN_BURRITO_BOWL', 'Chicken burrito bowl with rice and beans'),
  stirFry: servedMeal('STIR_FRY', 'Stir-fry with teriyaki sauce and brown rice'),
  chickenSalad: servedMeal('CHICKEN_CAESAR_SALAD', 'Chicken caesar salad & crutons & dressing'),
};

/** The picture of each meal: an image that is included in the app, or a URL. */
export const PreDefinedMealImageAssets = {
  STUFFED_PEPPERS: onboardingImages.preDefinedMealStuffedPeppers,
  CHICKEN_POKE: onboardingImages.preDefinedMealChickenPoke,
  GRILLED_HALLOUMI: onboardingImages.preDefinedMealGrilledHalloumi,
  OATMEAL: imageAssetUrls.oatmeal.imageUrl,
  ACAI: imageAssetUrls.acai.imageUrl,
  AVOCADO_TOAST: imageAssetUrls.avocadoToast.imageUrl,
  FRUIT_SMOOTHIE: imageAssetUrls.fruitSmoothie.imageUrl,
  TRAIL_MIX: imageAssetUrls.trailMix.imageUrl,
  RICE_CAKES_WITH_PEANUT_BUTTER: imageAssetUrls.riceCakesWithPeanutButter.imageUrl,
  YOGHURT_WITH_BERRIES: imageAssetUrls.yoghurtWithBerries.imageUrl,
  GRANOLA_BAR: imageAssetUrls.granolaBar.imageUrl,
  TURKEY_SANDWICH: imageAssetUrls.turkeySandwich.imageUrl,
  CHICKEN_BURRITO_BOWL: imageAssetUrls.chickenBurritoBowl.imageUrl,
  STIR_FRY: imageAssetUrls.stirFry.imageUrl,
  CHICKEN_CAESAR_SALAD: imageAssetUrls.chickenSalad.imageUrl,
} satisfies Record<PreDefinedMeal, ImageSourcePropType | string>;
export type PreDefinedMealImage = (typeof PreDefinedMealImageAssets)[PreDefinedMeal];
