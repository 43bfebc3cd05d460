import type { WrittenRecipe } from './written-recipe.ts';

export const breakfastBowls: WrittenRecipe[] = [
  {
    name: 'Overnight oats with berries',
    about: 'Mix everything in the evening, and breakfast will be waiting in the fridge.',
    cook: 'Mara',
    cuisine: 'scottish',
    meals: ['BREAKFAST'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      100 g porridge oats
      300 ml kefir
      2 tbsp chia seeds
      100 g blueberries
      100 g raspberries
      30 g walnuts`,
    steps: `
      Mix the oats, kefir and chia seeds in a bowl.
      Cover the bowl, and leave it in the fridge overnight.
      Stir well, add a splash of water if the oats are too thick, and top with the berries and chopped walnuts.`,
    note: 'The oats keep for two days in the fridge, so make enough for two mornings.',
  },
  {
    name: 'Apple and ginger porridge',
    about: 'Warm, gently sweet and ready in under 15 minutes.',
    cook: 'Theo',
    cuisine: 'scottish',
    meals: ['BREAKFAST'],
    prepMinutes: 5,
    cookMinutes: 8,
    serves: 2,
    ingredients: `
      100 g porridge oats
      400 ml semi-skimmed milk
      2 apples
      2 tsp ginger
      2 tbsp pumpkin seeds`,
    steps: `
      Cut a few thin slices of apple for the top, and grate the rest.
      Bring the oats, milk, grated apple and ginger to a gentle simmer.
      Stir for five minutes until the porridge is creamy.
      Serve with the apple slices and pumpkin seeds.`,
  },
  {
    name: 'Yoghurt bowl with seeds',
    about: 'Creamy, crunchy and full of good bacteria.',
    cook: 'Ida',
    cuisine: 'mediterranean',
    meals: ['BREAKFAST', 'SNACKS'],
    prepMinutes: 5,
    cookMinutes: 0,
    serves: 1,
    ingredients: `
      150 g natural yoghurt
      80 g strawberries
      40 g blueberries
      1 tbsp pumpkin seeds
      1 tbsp chia seeds
      10 g hazelnuts`,
    steps: `
      Spoon the yoghurt into a bowl.
      Add the berries, then the seeds and chopped hazelnuts.`,
  },
  {
    name: 'Berry smoothie bowl',
    about: 'Thick enough to spoon, with a crunchy topping.',
    cook: 'Ida',
    cuisine: 'american',
    meals: ['BREAKFAST', 'SNACKS'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      300 ml kefir
      2 bananas
      160 g blueberries
      80 g raspberries
      40 g porridge oats
      2 tbsp chia seeds
      30 g hazelnuts`,
    steps: `
      Freeze the berries and the sliced bananas overnight.
      Blend the frozen fruit with the kefir and oats until smooth.
      Spoon into bowls, and top with the chia seeds and chopped hazelnuts.`,
  },
  {
    name: 'Coconut chia pudding with mango',
    about: 'Ten minutes in the evening, a bright start in the morning.',
    cook: 'Noor',
    cuisine: 'asian',
    meals: ['BREAKFAST', 'DESSERTS'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      5 tbsp chia seeds
      150 ml coconut milk
      150 ml oat drink
      200 g mango
      1 wedge of lime
      2 tbsp pumpkin seeds`,
    steps: `
      Whisk the chia seeds into the coconut milk and oat drink.
      Stir again after ten minutes to stop lumps forming, then leave in the fridge overnight.
      Top the pudding with the mango, lime juice and pumpkin seeds.`,
  },
  {
    name: 'Toasted oats with raspberries',
    about: 'The flavours of a Highland summer, made for a weekday.',
    cook: 'Theo',
    cuisine: 'scottish',
    meals: ['BREAKFAST'],
    prepMinutes: 5,
    cookMinutes: 5,
    serves: 2,
    ingredients: `
      80 g porridge oats
      300 g Greek yoghurt
      200 g raspberries
      2 tsp honey
      20 g almonds`,
    steps: `
      Toast the oats and the chopped almonds in a dry pan until they smell of biscuits.
      Crush half the raspberries with the honey.
      Layer the yoghurt, fruit and oats, and eat before the oats go soft.`,
  },
];
