import { findFood, foods } from '../../tables/foods.ts';
import { AVERAGE_BODY, type Body } from './body.ts';
import { scoreOf } from './food-score.ts';

/** Pairs of foods, the healthier one first. */
const PAIRS = `
  orange > orange-juice       wholemeal-bread > white-bread      salmon > fish-fingers       chicken-breast > bacon
  porridge-oats > cornflakes  natural-yoghurt > fruit-yoghurt    potatoes > chips            red-lentils > white-rice
  water > cola                dark-chocolate > milk-chocolate    almonds > crisps            olive-oil > butter
  grapes > white-bread        watermelon > white-rice            garlic > ketchup            eggs > sausage
  popcorn > sweet-popcorn     fresh-herbs > salt                 skimmed-milk > milkshake    hummus > mayonnaise
  grapes > raisins            chicken-casserole > beef-stew      lentil-soup > goulash       salmon > roast-dinner
  dal > chilli-con-carne      spaghetti-bolognese > lasagne      chicken-kebab > doner-kebab bean-stew > shepherds-pie
`;

test('the healthier of two foods scores higher', () => {
  const pairs = [...PAIRS.matchAll(/(\S+) > (\S+)/g)].map(([, better = '', worse = '']) => [better, worse]);
  const score = (id: string) => scoreOf(findFood(id)!, AVERAGE_BODY) ?? 0;
  expect(pairs.filter(([better, worse]) => score(better!) <= score(worse!))).toEqual([]);
});

test('poorer control of blood sugar or blood fat never improves a score', () => {
  const scores = (glucose: number, fat: number) => {
    const body: Body = { control: { glucose, fat } };
    return new Map(foods.map((food) => [food.id, scoreOf(food, body) ?? 0]));
  };
  const controls = [35, 40, 65, 90, 95];
  const inOrder = [...controls.map((control) => scores(control, 50)), scores(95, 70), scores(95, 95)];
  const turnedAround = foods.filter(({ id }) =>
    inOrder.some((better, place) => place > 0 && better.get(id)! < inOrder[place - 1]!.get(id)!),
  );
  expect(turnedAround).toEqual([]);

  // A member's control matters a lot for white rice, but hardly for broccoli.
  const [poorly, well] = [scores(40, 65), scores(90, 65)];
  const difference = (id: string) => well.get(id)! - poorly.get(id)!;
  expect(difference('white-rice')).toBeGreaterThanOrEqual(15);
  expect(difference('broccoli')).toBeLessThanOrEqual(2);
});
