import { kivPlentaFoodIds } from '~/domain/meal/plenta';
import { sampleFoodIds } from '~/domain/meal/sample-foods';

import { FOOD_ROWS } from './food-table.ts';
import { uncook, type Cooked } from './uncooked-foods.ts';

export const FOOD_KINDS = [
  'alcohol',
  'coffee and tea',
  'dairy',
  'dark chocolate',
  'diet drink',
  'dish',
  'drink',
  'egg',
  'fat',
  'fish',
  'fruit',
  'herb',
  'nut',
  'poultry',
  'powder',
  'processed meat',
  'pulse',
  'red meat',
  'red meat dish',
  'refined grain',
  'salt',
  'sauce',
  'snack',
  'supplement',
  'sweet',
  'sweetener',
  'vegetable',
  'water',
  'whole grain',
] as const;

export type FoodKind = (typeof FOOD_KINDS)[number];

/** What some members avoid, be it an allergy, a diet or a pregnancy. Gelatine and calf rennet are meat here, and so is lard. */
export const AVOIDED_CONTENTS = [
  'alcohol',
  'caffeine',
  'egg',
  'fish',
  'gluten',
  'honey',
  'meat',
  'milk',
  'nuts',
  'sesame',
  'shellfish',
  'soya',
] as const;

export type AvoidedContent = (typeof AVOIDED_CONTENTS)[number];

/** In grams, but for the calories. */
export interface Nutrients {
  calories: number;
  carbohydrate: number;
  sugar: number;
  fibre: number;
  protein: number;
  fat: number;
  saturatedFat: number;
  sodium: number;
}

export interface Food {
  id: string;
  name: string;
  brand?: string;
  barcodes: string[];
  /** A file in assets/images/food, without its ending. */
  picture?: string;
  kind: FoodKind;
  isFermented: boolean;
  /** The foods that it can be swapped for have the same one. */
  parent: string;
  holds: AvoidedContent[];
  /** What only some of what goes by its name holds: a pie may be one with meat. */
  mayHold: AvoidedContent[];
  /** From 0, not processed, to 4, ultra-processed with a high risk. */
  processing: number;
  portions: { name: string; amount: number; unit: 'g' | 'ml' }[];
  /** In 100 g or 100 ml; missing when nobody knows. */
  nutrients?: Nutrients;
  /** For what nobody eats as it is. */
  cooked?: Cooked;
}

/** What comes in a pack, and what is known by its id. The set meals of the test programme are known by their brand. */
const PACKS: Record<string, Partial<Pick<Food, 'id' | 'brand' | 'barcodes'>>> = {
  Plenta: { id: kivPlentaFoodIds[0], brand: 'Plenta' },
  'Plenta+': { id: kivPlentaFoodIds[1], brand: 'Plenta' },
  'Test muffin': { brand: 'Kiv', barcodes: [11, 22, 33, 44, 55, 66, 77].map((number) => `MEAL-${number}`) },
  'Test cookie': { brand: 'Kiv', barcodes: ['MEAL-88', 'MEAL-99'] },
  Muesli: { barcodes: ['0295120000003'] },
  Granola: { barcodes: ['0295120000003'] },
  'Granola bar': { barcodes: ['0295120000003'] },
  'Peanut butter': { barcodes: ['012345678905'] },
  'Apple juice': { id: sampleFoodIds.scored },
  'Birch water': { id: sampleFoodIds.unscored },
  'Elderflower cordial': { barcodes: ['5013665115311'] },
};

export const slugOf = (name: string) =>
  name
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\p{M}']/gu, '')
    .replace(/\W+/g, '-');

function readRow(row: string): Food {
  const [name = '', picture, kind = '', parent = '', contents = '', processing, portions = '', numbers = ''] =
    row.split('|').map((cell) => cell.trim());
  return {
    id: slugOf(name),
    name,
    barcodes: [],
    picture: picture || undefined,
    kind: kind.replace(' fermented', '') as FoodKind,
    isFermented: kind.endsWith(' fermented'),
    parent,
    ...readContents(contents),
    processing: Number(processing),
    portions: portions.split('; ').map(readPortion),
    nutrients: numbers ? readNutrients(numbers) : undefined,
    ...PACKS[name],
  };
}

function readContents(text: string): Pick<Food, 'holds' | 'mayHold'> {
  const contents = text.split(' ').filter(Boolean);
  const isDoubtful = (content: string) => content.endsWith('?');
  return {
    holds: contents.filter((content) => !isDoubtful(content)) as AvoidedContent[],
    mayHold: contents.filter(isDoubtful).map((content) => content.slice(0, -1)) as AvoidedContent[],
  };
}

function readPortion(text: string): Food['portions'][number] {
  const [, name = '', amount, unit] = /^(.+) ([\d.]+) (g|ml)$/.exec(text) ?? [];
  return { name, amount: Number(amount), unit: unit === 'ml' ? 'ml' : 'g' };
}

function readNutrients(text: string): Nutrients {
  const [
    calories = 0,
    carbohydrate = 0,
    sugar = 0,
    fibre = 0,
    protein = 0,
    fat = 0,
    saturatedFat = 0,
    sodium = 0,
  ] = text.split(/\s+/).map(Number);
  return { calories, carbohydrate, sugar, fibre, protein, fat, saturatedFat, sodium: sodium / 1000 };
}

/** What members eat. */
export const foods: readonly Food[] = FOOD_ROWS.map(readRow);

/** What they cook it from: found by its name, and never advised. */
export const uncookedFoods: readonly Food[] = foods.flatMap((food) => uncook(food) ?? []);

const byId = new Map([...foods, ...uncookedFoods].map((food) => [food.id, food]));

/** Part of the test programme: members eat it because their instructions say so. */
export const isTestMeal = ({ parent }: Food): boolean => parent === 'Test meals';

export const uncookedOf = (food: Food): Food | undefined =>
  uncookedFoods.find(({ cooked }) => cooked?.food === food);

export const findFood = (id: string): Food | undefined => byId.get(id);

/** A scanner may leave out the zeros that a barcode begins with, or add one. */
export function findFoodsByBarcode(barcode: string): Food[] {
  const significant = (code: string) => code.replace(/^0+/, '');
  return foods.filter(({ barcodes }) => barcodes.some((code) => significant(code) === significant(barcode)));
}
