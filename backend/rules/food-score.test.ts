import { findFood } from '../tables/foods.ts';
import { scoreOf } from './food-score.ts';

/** As whoever knows food would put them, the better one first. */
const PAIRS = `
  orange > orange-juice       wholemeal-bread > white-bread      salmon > fish-fingers       chicken-breast > bacon
  porridge-oats > cornflakes  natural-yoghurt > fruit-yoghurt    potatoes > chips            red-lentils > white-rice
  water > cola                dark-chocolate > milk-chocolate    almonds > crisps            olive-oil > butter
  grapes > white-bread        watermelon > white-rice            garlic > ketchup            eggs > sausage
  popcorn > sweet-popcorn     fresh-herbs > salt                 skimmed-milk > milkshake    hummus > mayonnaise
  grapes > raisins            chicken-casserole > beef-stew      lentil-soup > goulash       salmon > roast-dinner
  dal > chilli-con-carne      spaghetti-bolognese > lasagne      chicken-kebab > doner-kebab bean-stew > shepherds-pie
`;

test('the better food of two scores higher', () => {
  const pairs = [...PAIRS.matchAll(/(\S+) > (\S+)/g)].map(([, better = '', worse = '']) => [better, worse]);
  const score = (id: string) => scoreOf(findFood(id)!) ?? 0;
  expect(pairs.filter(([better, worse]) => score(better!) <= score(worse!))).toEqual([]);
});
