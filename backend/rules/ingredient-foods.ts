import { foods, type Food } from '../data/foods.ts';
import { wordsOf } from './food-search.ts';

/** What cooks call a food, where it isn't the food's own name. */
const OTHER_NAMES: Record<string, string> = {
  'Semi-skimmed milk': 'milk; whole milk; skimmed milk; semi skimmed milk',
  'Plain flour': 'flour; all-purpose flour; self-raising flour; white flour',
  'White rice': 'rice; basmati rice; jasmine rice; long grain rice; risotto rice',
  'Brown rice': 'wholegrain rice',
  'White bread': 'bread; toast',
  'Wholemeal bread': 'brown bread; wholemeal toast; wholegrain bread',
  'Sourdough bread': 'sourdough',
  Pasta: 'spaghetti; penne; macaroni; tagliatelle; linguine; fusilli; noodle pasta',
  'Egg noodles': 'noodles; ramen noodles',
  'Porridge with milk': 'porridge',
  'Mixed salad': 'salad; mixed leaves; salad leaves',
  'Porridge oats': 'oats; rolled oats; oatmeal',
  Chickpeas: 'garbanzo beans',
  'White beans': 'cannellini beans; butter beans; haricot beans',
  'Green lentils': 'lentils; brown lentils; puy lentils',
  'Chicken breast': 'chicken; chicken fillets',
  'Beef mince': 'minced beef; ground beef; mince',
  'Beef steak': 'steak; beef',
  'White fish': 'cod; haddock; fish',
  Salmon: 'smoked salmon',
  'Tinned tuna': 'tuna',
  Prawns: 'shrimps; king prawns',
  'Natural yoghurt': 'yoghurt; yogurt; plain yoghurt; natural yogurt',
  'Greek yoghurt': 'greek yogurt',
  Cheddar: 'cheese; cheddar cheese',
  Feta: 'feta cheese',
  Parmesan: 'parmesan cheese',
  Mozzarella: 'mozzarella cheese',
  Halloumi: 'halloumi cheese',
  Butter: 'unsalted butter; salted butter',
  'Olive oil': 'oil; extra virgin olive oil',
  Aubergine: 'eggplant',
  Pepper: 'bell pepper; sweet pepper; red pepper; green pepper; yellow pepper',
  Chilli: 'chili; red chilli; green chilli',
  Onion: 'red onion; white onion; brown onion; shallot',
  Sweetcorn: 'corn',
  Mushrooms: 'chestnut mushrooms; button mushrooms',
  Lemon: 'lemon juice; lemon zest',
  Lime: 'lime juice; lime zest',
  'Fresh herbs': 'herbs; parsley; basil; coriander; cilantro; mint; dill; thyme; rosemary; oregano; chives',
  Hummus: 'houmous',
  Sugar: 'caster sugar; brown sugar; granulated sugar; icing sugar',
  Salt: 'sea salt; salt and pepper; salt and black pepper',
  'Black pepper': 'ground pepper; ground black pepper',
};

/** What is said of an ingredient without making another food of it. */
const ASIDES = new Set(
  wordsOf(
    `the of some my our fresh freshly large small medium big thick thin ripe raw cooked uncooked organic free range
    leftover lean boneless skinless frozen tinned canned drained rinsed washed peeled chopped diced sliced minced
    grated crushed beaten melted softened toasted roasted dried finely roughly thinly coarsely heaped level good
    quality cold warm hot room temperature plain whole half halved quartered head bunch handful pinch knob drizzle
    splash dash sprig stick tin can jar pack packet leaf fillet breast piece bit little few`,
  ),
);

/** "berry" and "berries" are one word. */
const stemsOf = (text: string) => wordsOf(text).map((word) => word.replace(/ie$/, 'y'));

const named = foods.flatMap((food) =>
  [food.name, ...(OTHER_NAMES[food.name]?.split('; ') ?? [])].map((name) => ({ food, words: stemsOf(name) })),
);

/** The food that a line of a recipe means; none where it may mean another, as "coconut milk" isn't milk. */
export function findIngredient(text: string): Food | undefined {
  const core = text
    .replace(/\([^)]*\)?/g, ' ')
    .replace(/^(juice|zest)\b.*\bof\s+(?:an?|\d+)?/i, '')
    .split(/,|\bor\b|\bplus\b|\bfor\b|\bto\b|\bfrom\b|\bat\b/i)[0];
  const given = stemsOf(core ?? '');
  const [best] = named
    .filter(({ food, words }) => {
      const counted = new Set(food.portions.flatMap(({ name }) => stemsOf(name)));
      const isAside = (word: string) => words.includes(word) || ASIDES.has(word) || counted.has(word);
      return words.every((word) => given.includes(word)) && given.every(isAside);
    })
    .sort((one, other) => other.words.length - one.words.length);
  return best?.food;
}

/** "Margherita pizza" is a pizza. For what members tell of a meal, where its kind says enough. */
export function findDish(text: string): Food | undefined {
  const dish = findIngredient(wordsOf(text).at(-1) ?? '');
  return dish?.kind === 'dish' ? dish : undefined;
}
