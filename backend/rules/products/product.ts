import { z } from 'zod';

import { roundToDecimalPlaces } from '~/utils/quantities';

const text = z.string().trim().max(300).catch('');
const tags = z.array(z.string().max(300)).max(1000).catch([]);
const per100 = z
  .number()
  .min(0)
  .max(4000)
  .transform((amount) => roundToDecimalPlaces(amount, 3))
  .optional()
  .catch(undefined);

/** A product of the product database. Values of the wrong type count as missing. */
export const productSchema = z.object({
  product_name: text,
  product_name_en: text,
  brands: text,
  countries_tags: tags,
  /** The most specific one comes last. */
  categories_tags: tags,
  pnns_groups_2: text,
  labels_tags: tags,
  allergens_tags: tags,
  traces_tags: tags,
  /** In the order of the pack. Each is followed by its groups: "en:butter" by "en:dairy". */
  ingredients_tags: tags,
  ingredients_analysis_tags: tags,
  /** The list as it is printed, in any language. The tags may lack a part of it. */
  ingredients_text: z.string().max(10_000).catch(''),
  /** From 1, not processed, to 4, ultra-processed. */
  nova_group: z.coerce.number().int().min(1).max(4).optional().catch(undefined),
  serving_size: text,
  /** In grams or millilitres. */
  serving_quantity: z.coerce.number().positive().optional().catch(undefined),
  image_front_url: text,
  nutriments: z
    .object({
      'energy-kcal_100g': per100,
      'energy-kj_100g': per100,
      carbohydrates_100g: per100,
      sugars_100g: per100,
      fiber_100g: per100,
      proteins_100g: per100,
      fat_100g: per100,
      'saturated-fat_100g': per100,
      salt_100g: per100,
      alcohol_100g: per100,
    })
    .catch({}),
});

export type Product = z.infer<typeof productSchema>;

export const nameOf = ({ product_name, product_name_en }: Product) => product_name_en || product_name;

/** Whether a label or the ingredients show this, such as "vegan". */
export const says = ({ ingredients_analysis_tags, labels_tags }: Product, tag: string) =>
  [...ingredients_analysis_tags, ...labels_tags].includes(`en:${tag}`);

/** Returns the words of a tag: "en:whole-milk" gives "whole milk". */
export const wordsOfTag = (tag: string) =>
  tag
    .replace(/^\w\w:/, '')
    .replaceAll('-', ' ')
    .toLowerCase();

const KILOJOULES_PER_KILOCALORIE = 4.184;

/** Returns the kilocalories in 100 g or 100 ml. */
export const caloriesOf = ({ nutriments }: Product): number | undefined =>
  nutriments['energy-kcal_100g'] ??
  (nutriments['energy-kj_100g'] && nutriments['energy-kj_100g'] / KILOJOULES_PER_KILOCALORIE);
