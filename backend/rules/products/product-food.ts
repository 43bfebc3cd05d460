import { roundToDecimalPlaces } from '~/utils/quantities';

import { foods, uncookedOf, type Food, type FoodKind, type Nutrients } from '../../tables/foods.ts';
import { median } from '../median.ts';
import { caloriesOf, nameOf, type Product } from './product.ts';
import { contentsOf } from './product-contents.ts';
import { hasEnergyOf, matchProduct, similarTo, type Match } from './product-match.ts';

/** Whether the product has a name, and something shows that it is eaten. The database also has other things. */
export const isFood = (product: Product): boolean =>
  nameOf(product) !== '' &&
  (product.ingredients_tags.length > 0 || !!matchProduct(product) || !!nutrientsOf(product));

/** Converts a product to a food. `photo` is the id of its stored photo. */
export function toFood(id: string, barcode: string, product: Product, photo?: string): Food {
  const match = matchProduct(product);
  const nutrients = nutrientsOf(product, match);
  const uncooked = uncookedLike(match, nutrients);
  const like = uncooked ?? match?.like;
  const name = nameOf(product);
  const [brand] = product.brands.split(',');
  return {
    id,
    // Otherwise, members would enter the weight of the cooked food.
    name: uncooked ? `${name} (uncooked)` : name,
    // The app recognises test meals by their brand, which belongs to our own foods.
    brand: brand && !foods.some((food) => food.brand === brand) ? brand : undefined,
    barcodes: [barcode],
    picture: like?.picture,
    kind: match && isSweetened(product, match.kind, nutrients) ? 'drink' : (match?.kind ?? 'dish'),
    isFermented: like?.isFermented ?? false,
    // Foods with the same parent can replace each other. No other food can replace one that our table has nothing like.
    parent: like?.parent ?? name,
    ...contentsOf(product, match),
    processing: processingOf(product, match),
    portions: portionsOf(product, match && { ...match, like }),
    nutrients,
    cooked: uncooked?.cooked,
    product: { like, photo },
  };
}

/** Returns the uncooked version of the food that the product is like, if the product has its energy: dry pasta, for example. */
function uncookedLike({ like }: Partial<Match> = {}, nutrients?: Nutrients): Food | undefined {
  const uncooked = like && uncookedOf(like);
  const distanceTo = (food?: Food) => Math.abs((food?.nutrients?.calories ?? 0) - (nutrients?.calories ?? 0));
  return nutrients && uncooked && distanceTo(uncooked) < distanceTo(like) ? uncooked : undefined;
}

/** Kinds of drinks whose score doesn't depend on their nutrients, because they have no sugar. */
const WITHOUT_SUGAR: readonly FoodKind[] = ['coffee and tea', 'diet drink', 'water'];

const isSweetened = (product: Product, kind: FoodKind, nutrients?: Nutrients): boolean =>
  WITHOUT_SUGAR.includes(kind) &&
  (product.ingredients_tags.includes('en:added-sugar') ||
    product.categories_tags.includes('en:sweetened-beverages') ||
    (!!nutrients && ENERGY.carbohydrate * nutrients.sugar > nutrients.calories / 2));

/** In kilocalories per gram. */
const ENERGY = { alcohol: 5.5, carbohydrate: 4, fat: 9, fibre: 2, protein: 4 };
const SALT_PER_SODIUM = 2.5;

/** Returns the nutrients of a product, or `undefined` if any of them is missing or impossible. */
function nutrientsOf(product: Product, match?: Match): Nutrients | undefined {
  const { nutriments, countries_tags } = product;
  const calories = caloriesOf(product) ?? NaN;
  const {
    carbohydrates_100g: carbohydrates = NaN,
    sugars_100g: sugar = carbohydrates === 0 ? 0 : NaN,
    fiber_100g: fibre = hasLittleFibre(match) ? 0 : NaN,
    proteins_100g: protein = NaN,
    fat_100g: fat = NaN,
    'saturated-fat_100g': saturatedFat = fat === 0 ? 0 : NaN,
    salt_100g: salt = NaN,
    alcohol_100g: alcohol = 0,
  } = nutriments;
  // American labels count fibre as carbohydrate.
  const isAmerican = countries_tags.length > 0 && countries_tags.every((tag) => tag === 'en:united-states');
  const carbohydrate = isAmerican ? Math.max(carbohydrates - fibre, 0) : carbohydrates;
  const energy =
    ENERGY.carbohydrate * carbohydrate +
    ENERGY.fibre * fibre +
    ENERGY.protein * protein +
    ENERGY.fat * fat +
    ENERGY.alcohol * alcohol;
  // If a value is missing, all sums are `NaN`, and no comparison is true. Labels round their numbers.
  const isPossible =
    carbohydrate + fibre + protein + fat + salt <= 105 &&
    sugar <= carbohydrates + 1 &&
    saturatedFat <= fat + 1 &&
    Math.abs(calories - energy) <= 15 + 0.25 * Math.max(calories, energy);
  return isPossible
    ? { calories, carbohydrate, sugar, fibre, protein, fat, saturatedFat, sodium: salt / SALT_PER_SODIUM }
    : undefined;
}

/** Whether similar foods have hardly any fibre. European labels needn't mention it. */
const hasLittleFibre = (match?: Match): boolean =>
  !!match && usualOf(match, ({ nutrients }) => nutrients?.fibre ?? 0) <= 2;

/** Returns a number of the food that the product is like, or the median of its kind. */
const usualOf = (match: Match, numberOf: (food: Food) => number): number =>
  median((match.like ? [match.like] : similarTo(match)).map(numberOf));

/** The lowest and the highest `processing` of a food, by the NOVA group of the product. */
const PROCESSING: Record<number, readonly [number, number]> = { 1: [0, 1], 2: [1, 1], 3: [1, 2], 4: [3, 4] };

function processingOf({ nova_group = 0 }: Product, match?: Match): number {
  const [least, most] = PROCESSING[nova_group] ?? [0, 4];
  const usual = match ? usualOf(match, ({ processing }) => processing) : 3;
  return Math.min(Math.max(usual, least), most);
}

/** In grams or millilitres. Larger servings are a mistake, such as the weight of a box with many packs. */
const LARGEST_PORTION = 1000;

/** Matches the amount in a serving size such as "2 biscuits (25 g)". */
const IN_SERVING = /([\d.]+) ?(g|ml)\b/i;

/** Offered if nobody knows how much members usually eat. Without any portion, they would log 1 g. */
const UNKNOWN_PORTION: Food['portions'][number] = { name: '100 g', amount: 100, unit: 'g' };

/** Returns the serving on the pack, or else the portions of similar foods. */
function portionsOf(product: Product, match?: Match): Food['portions'] {
  const [, written = 0, writtenUnit = ''] = IN_SERVING.exec(product.serving_size) ?? [];
  const amount = roundToDecimalPlaces(product.serving_quantity ?? Number(written), 1);
  // Many products only repeat that their nutrients are for 100 g.
  const isServing = amount > 0 && amount !== 100 && amount <= LARGEST_PORTION;
  if (isServing) return [{ name: 'portion', amount, unit: /ml/i.test(writtenUnit) ? 'ml' : 'g' }];
  if (!match) return [UNKNOWN_PORTION];
  if (!match.like) {
    const unit = similarTo(match)[0]?.portions[0]?.unit ?? 'g';
    return [{ name: 'portion', amount: usualOf(match, ({ portions }) => portions[0]?.amount ?? 100), unit }];
  }
  // A cup of instant coffee isn't a cup of its powder.
  return hasEnergyOf(product, match.like)
    ? match.like.portions.filter(({ isOnlyInRecipes }) => !isOnlyInRecipes)
    : [UNKNOWN_PORTION];
}
