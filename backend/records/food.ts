import type { Context } from 'hono';

import type { Food as FoodRecord } from '~/domain/meal/food';
import { UPFClassification } from '~/domain/meal/upf-classification';

import { slugOf, type Food } from '../data/foods.ts';
import { scoreOf } from '../rules/food-score.ts';
import { pictureAddress } from './picture.ts';

const CLASSES = [
  UPFClassification.UNPROCESSED,
  UPFClassification.NO_RISK,
  UPFClassification.LOW_RISK,
  UPFClassification.MODERATE_RISK,
  UPFClassification.HIGH_RISK,
] as const;

export const classOfProcessing = (processing: number | undefined) =>
  processing === undefined ? null : (CLASSES[processing] ?? null);

export const foodPhotosOf = (c: Context, { picture }: Food) =>
  picture ? [{ id: picture, url: pictureAddress(c, `food/${picture}.webp`) }] : [];

/** A food as every service tells it. */
export function foodRecord(c: Context, food: Food) {
  return {
    id: food.id,
    name: food.name,
    brand_name: food.brand,
    score: scoreOf(food) ?? null,
    food_confidence: food.nutrients ? 'high' : 'low',
    upf_classification: classOfProcessing(food.processing),
    photos: foodPhotosOf(c, food),
    serving_sizes: food.portions.map(({ name, amount, unit }) => ({
      id: `${food.id}-${slugOf(name)}`,
      name,
      unit,
      amount: String(amount),
    })),
    archetype: { serving_sizes: [] },
    can_weigh_manually: true,
    products: food.barcodes.map((barcode) => ({ id: barcode, barcode })),
    reference_product_parent: { id: slugOf(food.parent), name: food.parent },
  } satisfies FoodRecord;
}
