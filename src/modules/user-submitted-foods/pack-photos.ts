import {
  backPhotoSaved,
  barcodePhotoSaved,
  frontPhotoSaved,
  ingredientsPhotoSaved,
} from '~/store/slices/add-food-to-database';

/** The photos that members take of a food's pack, in order. `back` shows the nutrition table. */
export const packPhotos = ['barcode', 'back', 'ingredients', 'front'] as const;
export type PackPhoto = (typeof packPhotos)[number];

export const packPhotoSaved = {
  barcode: barcodePhotoSaved,
  back: backPhotoSaved,
  ingredients: ingredientsPhotoSaved,
  front: frontPhotoSaved,
} as const satisfies Record<PackPhoto, unknown>;
