import ugcBarcode from 'assets/images/freemium-ugc/ugc-barcode.png';
import ugcFrontOfPack from 'assets/images/freemium-ugc/ugc-front-of-pack.png';
import ugcIngredients from 'assets/images/freemium-ugc/ugc-ingredients.png';
import ugcNutritionInfo from 'assets/images/freemium-ugc/ugc-nutrition-info.png';

/** The photos that members take, in order. */
export const ugcSteps = [
  { imageType: 'barcode', photo: 'barcode', texts: 'barcode', graphic: ugcBarcode },
  { imageType: 'nutrition', photo: 'back', texts: 'nutritional-info', graphic: ugcNutritionInfo },
  { imageType: 'ingredients', photo: 'ingredients', texts: 'ingredients', graphic: ugcIngredients },
  { imageType: 'front', photo: 'front', texts: 'front-of-pack', graphic: ugcFrontOfPack },
] as const;

/** Returns the index in `ugcSteps`, or -1 for `submitted`. */
export const indexOfStep = (imageType = 'barcode') =>
  ugcSteps.findIndex((step) => step.imageType === imageType);
