import { findFood } from '../../tables/foods.ts';
import { AVERAGE_BODY } from './body.ts';
import type { EatenFood } from './eaten-foods.ts';
import { processingOf, scoreTogether } from './meal-score.ts';

/** Groups of meals, the healthiest group first. After each food is its amount in grams or millilitres. */
const MEALS = {
  'every day': [
    'porridge-with-water 250, blueberries 80, walnuts 15',
    'lentil-soup 300, rye-bread 50',
    'salmon 130, quinoa 150, broccoli 160',
    'mixed-salad 100, chickpeas 120, avocado 70, olive-oil 14',
    'natural-yoghurt 150, raspberries 80, almonds 30',
    'bean-stew 350, brown-rice 90',
    'tofu 125, brown-rice 180, broccoli 80, pepper 80',
    'wholemeal-bread 80, hummus 60, carrot 80',
    'white-fish 140, new-potatoes 160, green-beans 80',
    'overnight-oats 250, apple 75',
    'dal 300, chapati 50, spinach 80',
    'wholewheat-pasta 180, tinned-tomatoes 200, white-beans 120',
    'eggs 110, rye-bread 50, tomato 100, spinach 80',
    'chicken-breast 120, sweet-potato 150, kale 80',
    'apple 150, mixed-nuts 30',
  ],
  often: [
    'pasta 180, tinned-tomatoes 200, parmesan 10',
    'spaghetti-bolognese 400',
    'chicken-breast 120, white-rice 180, green-beans 80',
    'scrambled-eggs 120, sourdough-bread 100',
    'porridge-with-milk 250, honey 14',
    'sushi 240, edamame 80',
    'baked-potato 200, cheddar 30, baked-beans 200',
    'granola 50, natural-yoghurt 150, banana 120',
    'poke-bowl 450',
    'cheese-omelette 170, mixed-salad 100',
    'beef-steak 170, potatoes 175, broccoli 80',
    'tuna-pasta-bake 350',
    'boiled-eggs 110, sourdough-bread 50, butter 5',
    'paella 350',
    'fruit-yoghurt 125, blueberries 80, strawberries 80',
  ],
  'now and then': [
    'margherita-pizza 300',
    'fish-and-chips 450',
    'lasagne 350',
    'cornflakes 30, semi-skimmed-milk 125',
    'ham-sandwich 150, crisps 25',
    'macaroni-cheese 300',
    'chicken-korma 350, white-rice 180',
    'burger 220, chips 150',
    'cheese-on-toast 140',
    'full-breakfast 500',
    'katsu-curry 500',
    'chicken-pie 200, chips 150',
    'fried-chicken 220, coleslaw 90',
    'white-bread 80, cheddar 60, butter 10',
    'beans-on-toast 270',
  ],
  rarely: [
    'cola 330, sweets 30',
    'milkshake 300, doughnut 60',
    'hot-dog 150, cola 330',
    'instant-noodles 300',
    'cake 80, hot-chocolate 250',
    'croissant 60, jam 15, hot-chocolate 250',
    'frosted-flakes 30, chocolate-milk 250',
    'ice-cream 120, chocolate-bar 45',
    'bacon 50, white-bread 80, ketchup 15',
    'biscuit 45, milk-chocolate 30',
    'pepperoni-pizza 330, energy-drink 250',
    'sausage-roll 100, lemonade 330',
    'chocolate-muffin 110, iced-coffee 350',
    'white-bread 80, hazelnut-chocolate-spread 30',
    'cheesecake 110, cola 330',
  ],
};

const read = (meal: string): EatenFood[] =>
  meal.split(', ').map((part) => {
    const [id = '', grams] = part.split(' ');
    const food = findFood(id);
    if (!food) throw new Error(`There is no ${id}.`);
    return { food, grams: Number(grams) };
  });

test('all meals of a healthier group score higher than those of the next one', () => {
  const scored = Object.values(MEALS).map((meals) =>
    meals.map((meal) => ({ meal, score: scoreTogether(read(meal), AVERAGE_BODY) ?? 0 })),
  );
  const misplaced = scored.slice(1).flatMap((worse, index) => {
    const leastOfBetter = Math.min(...scored[index]!.map(({ score }) => score));
    return worse.filter(({ score }) => score >= leastOfBetter);
  });
  expect(misplaced).toEqual([]);
});

test('the score of a day is between the scores of its meals', () => {
  const meals = Object.values(MEALS).flat().map(read);
  for (const [index, meal] of meals.entries()) {
    const other = meals[(index * 7 + 20) % meals.length]!;
    const [lower, higher] = [meal, other]
      .map((one) => scoreTogether(one, AVERAGE_BODY)!)
      .sort((a, b) => a - b);
    const day = scoreTogether([...meal, ...other, ...read('water 500')], AVERAGE_BODY)!;
    expect(day).toBeGreaterThanOrEqual(lower!);
    expect(day).toBeLessThanOrEqual(higher!);
  }
});

test('a meal is at most one step less processed than the most processed food in it', () => {
  expect(processingOf(read('mixed-salad 300, apple 150, bacon 10'))).toBe(3);
  expect(processingOf(read('mixed-salad 300, apple 150'))).toBe(0);
  expect(processingOf(read('bacon 100, white-bread 80'))).toBe(4);
});
