import type { Food } from '../../tables/foods.ts';

const CUP_ML = 240;

/**
 * Weight of a cup of food in grams, by the food's id, its parent or its kind. See `densityOf` for foods that
 * aren't listed.
 */
const CUPS: Record<string, number | undefined> = {
  // Foods
  'baked-beans': 250,
  butter: 227,
  'dairy-free-ice-cream': 140,
  'frozen-yoghurt': 170,
  'gluten-free-oats': 85,
  granola: 110,
  'ice-cream': 140,
  'instant-porridge': 85,
  lettuce: 45,
  marshmallows: 50,
  'mashed-potatoes': 210,
  'mixed-salad': 45,
  muesli: 85,
  'overnight-oats': 240,
  paneer: 115,
  parmesan: 85,
  polenta: 240,
  popcorn: 10,
  'porridge-oats': 85,
  'porridge-with-milk': 240,
  'porridge-with-water': 240,
  'refried-beans': 240,
  'roasted-chickpeas': 130,
  salt: 290,
  'soya-yoghurt': 240,
  sweetener: 25,
  'sweet-popcorn': 12,
  'tinned-tomatoes': 240,

  // Parents
  'Biscuits and bars': 90,
  Bread: 45,
  'Breakfast cereals': 30,
  'Cabbage family': 90,
  Cakes: 90,
  Cheese: 115,
  Chocolate: 170,
  Crackers: 60,
  'Crisps and popcorn': 25,
  'Dried fruit': 150,
  'Fats and oils': 218,
  Flour: 125,
  "Goat's cheese": 130,
  'Leafy greens': 30,
  Mushrooms: 75,
  'Pasta and noodles': 140,
  Pastries: 60,
  Potatoes: 155,
  Supplements: 110,
  Sweets: 180,
  'Tofu and falafel': 240,
  'Uncooked pasta and noodles': 100,
  'Uncooked pulses': 190,
  'Uncooked rice and grains': 185,
  'Wheat cereals': 40,

  // Kinds
  fish: 140,
  fruit: 150,
  herb: 100,
  nut: 135,
  poultry: 140,
  'processed meat': 140,
  pulse: 180,
  'red meat': 140,
  'refined grain': 170,
  vegetable: 130,
  'whole grain': 175,
};

const SPOONS_ML: Record<string, number | undefined> = {
  'heaped tablespoon': 30,
  tablespoon: 15,
  teaspoon: 5,
};

/** Returns the weight of a cup, calculated from the food's usual portion if that is a spoon. */
function cupBySpoon({ portions }: Food): number | undefined {
  const [{ name, amount } = { name: '', amount: 0 }] = portions;
  const spoon = SPOONS_ML[name];
  return spoon && (CUP_ML * amount) / spoon;
}

/**
 * Returns the weight of a millilitre of the food, in grams. Returns 1 for foods that are counted in
 * millilitres, such as drinks.
 */
export function densityOf(food: Food): number {
  if (food.portions[0]?.unit === 'ml') return 1;
  const cup = CUPS[food.id] ?? CUPS[food.parent] ?? cupBySpoon(food) ?? CUPS[food.kind] ?? CUP_ML;
  return cup / CUP_ML;
}
