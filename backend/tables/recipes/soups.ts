import type { WrittenRecipe } from './written-recipe.ts';

export const soups: WrittenRecipe[] = [
  {
    name: 'Red lentil soup with lemon',
    about: 'An easy soup for cold days.',
    cook: 'Noor',
    cuisine: 'mediterranean',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 10,
    cookMinutes: 25,
    serves: 4,
    ingredients: `
      185 g dried red lentils
      2 onions
      3 carrots
      3 garlic cloves
      2 tbsp olive oil
      2 tsp ginger
      4 wedges of lemon
      4 tbsp fresh herbs`,
    steps: `
      Soften the chopped onions and carrots in the oil for ten minutes.
      Add the garlic and ginger, and stir for a minute.
      Add the lentils and one and a half litres of water, and simmer for fifteen minutes.
      Blend half the soup, stir it back in, and serve with the lemon and herbs.`,
    note: 'Freeze the leftovers in portions. The soup tastes even better the second time.',
  },
  {
    name: 'Roast carrot and ginger soup',
    about: 'Roasting brings out the sweetness of the carrots.',
    cook: 'Ida',
    cuisine: 'american',
    meals: ['LUNCH'],
    prepMinutes: 10,
    cookMinutes: 40,
    serves: 4,
    ingredients: `
      8 carrots
      2 onions
      2 tbsp olive oil
      4 tsp ginger
      240 g tinned white beans
      4 tbsp pumpkin seeds`,
    steps: `
      Toss the chopped carrots and onions in the oil, and roast them at 200 °C for half an hour.
      Blend the vegetables with the ginger, the beans and a litre of hot water.
      Warm the soup through and scatter the seeds on top.`,
  },
  {
    name: 'Tuscan bean soup with kale',
    about: 'Thick, green and even better the next day.',
    cook: 'Mara',
    cuisine: 'italian',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 15,
    cookMinutes: 35,
    serves: 4,
    ingredients: `
      480 g tinned white beans
      200 g kale
      2 carrots
      2 sticks of celery
      1 onion
      3 garlic cloves
      4 tomatoes
      3 tbsp olive oil
      750 ml vegetable stock
      4 slices of sourdough bread`,
    steps: `
      Soften the chopped onion, carrots and celery in the oil for ten minutes.
      Add the garlic, tomatoes and stock, and simmer for fifteen minutes.
      Crush half the beans, then stir in all the beans and the kale.
      Cook for another ten minutes, and ladle the soup over the toasted bread.`,
  },
  {
    name: 'Fish and potato soup',
    about: 'A harbourside classic, made in one pan.',
    cook: 'Theo',
    cuisine: 'scottish',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 10,
    cookMinutes: 25,
    serves: 4,
    ingredients: `
      4 white fish fillets
      500 g potatoes
      1 onion
      80 g sweetcorn
      600 ml semi-skimmed milk
      10 g butter
      3 tbsp fresh herbs`,
    steps: `
      Soften the chopped onion in the butter.
      Add the cubed potatoes and the milk, and simmer gently until the potatoes are tender.
      Add the sweetcorn and the fish, and simmer gently for five minutes, until the fish flakes easily.
      Break up the fish, and finish with the herbs.`,
  },
  {
    name: 'Mushroom ramen with tofu',
    about: 'Slurp away. Nobody’s listening.',
    cook: 'Ida',
    cuisine: 'asian',
    meals: ['DINNER', 'LUNCH'],
    prepMinutes: 10,
    cookMinutes: 15,
    serves: 2,
    ingredients: `
      115 g dried egg noodles
      200 g mushrooms
      125 g tofu
      80 g spinach
      80 g sweetcorn
      500 ml vegetable stock
      2 tbsp soy sauce
      3 tsp ginger
      2 garlic cloves
      1 tbsp olive oil`,
    steps: `
      Boil the noodles.
      Brown the sliced mushrooms in the oil, then add the ginger and the garlic.
      Pour in the stock and soy sauce, add the sweetcorn, and simmer for eight minutes.
      Divide the noodles, cubed tofu and spinach between two bowls.
      Ladle the hot soup on top.`,
  },
  {
    name: 'Spiced pea soup with yoghurt',
    about: 'From freezer to bowl in a quarter of an hour.',
    cook: 'Noor',
    cuisine: 'indian',
    meals: ['LUNCH', 'SIDES_APPETIZERS'],
    prepMinutes: 5,
    cookMinutes: 12,
    serves: 4,
    ingredients: `
      500 g peas
      1 onion
      2 garlic cloves
      2 tsp ginger
      1 chilli
      1 tbsp olive oil
      150 g natural yoghurt
      700 ml vegetable stock
      2 tbsp fresh herbs`,
    steps: `
      Soften the onion in the oil, then add the garlic, ginger and chilli.
      Add the peas and the stock, and simmer for six minutes.
      Blend the soup with the herbs, and swirl in the yoghurt.`,
  },
  {
    name: 'Chilled tomato and pepper soup',
    about: 'For evenings when it’s too hot to cook.',
    cook: 'Ben',
    cuisine: 'hispanic',
    meals: ['LUNCH', 'SIDES_APPETIZERS'],
    prepMinutes: 15,
    cookMinutes: 0,
    serves: 4,
    ingredients: `
      10 tomatoes
      2 peppers
      160 g cucumber
      1 garlic clove
      4 tbsp olive oil
      1 slice of sourdough bread
      2 wedges of lemon`,
    steps: `
      Tear the bread, and soak it in the lemon juice and a splash of water.
      Set aside a few cubes of cucumber. Blend the rest of the vegetables with the bread and garlic, pouring in the oil while the blender is running.
      Chill the soup for two hours, then serve with the cucumber cubes.`,
  },
];
