import type { WrittenRecipe } from './written-recipe.ts';

export const vegetableDinners: WrittenRecipe[] = [
  {
    name: 'Tofu stir-fry with brown rice',
    about: 'A hot pan, plenty of vegetables and a sauce that clings.',
    cook: 'Ida',
    cuisine: 'asian',
    meals: ['DINNER'],
    prepMinutes: 15,
    cookMinutes: 30,
    serves: 2,
    ingredients: `
      250 g tofu
      125 g uncooked brown rice
      160 g broccoli
      1 pepper
      1 carrot
      80 g edamame
      2 tbsp soy sauce
      1 tbsp olive oil
      2 tsp ginger
      2 garlic cloves`,
    steps: `
      Boil the rice.
      Cube the tofu and fry it in the oil until golden, then take it out of the pan.
      Fry the vegetables over a high heat for four minutes.
      Add the ginger, garlic, soy sauce and tofu, and toss for a minute.
      Serve over the rice.`,
  },
  {
    name: 'Wholewheat pasta with aubergine',
    about: 'Aubergine turns silky when you give it time.',
    cook: 'Mara',
    cuisine: 'italian',
    meals: ['DINNER'],
    prepMinutes: 10,
    cookMinutes: 30,
    serves: 2,
    ingredients: `
      155 g dried wholewheat pasta
      240 g aubergine
      4 tomatoes
      1 onion
      3 garlic cloves
      3 tbsp olive oil
      60 g mozzarella
      3 tbsp fresh herbs`,
    steps: `
      Fry the cubed aubergine in the oil for ten minutes, until it is soft.
      Add the chopped onion and garlic, then the tomatoes, and simmer for fifteen minutes. Meanwhile, boil the pasta.
      Toss the pasta in the sauce, then top with the torn mozzarella and herbs.`,
  },
  {
    name: 'Peppers stuffed with rice and beans',
    about: 'These look like more work than they are.',
    cook: 'Ida',
    cuisine: 'mediterranean',
    meals: ['DINNER'],
    prepMinutes: 15,
    cookMinutes: 35,
    serves: 2,
    ingredients: `
      4 peppers
      85 g uncooked brown rice
      120 g tinned black beans
      2 tomatoes
      60 g feta
      1 onion
      1 tbsp olive oil`,
    steps: `
      Boil the rice.
      Halve the peppers, and roast them at 200 °C for fifteen minutes.
      Fry the chopped onion and tomatoes in the oil, then stir in the rice and the beans.
      Fill the peppers, crumble the feta on top and bake for another fifteen minutes.`,
  },
  {
    name: 'Mushroom and walnut spaghetti',
    about: 'Rich and savoury, without any meat.',
    cook: 'Mara',
    cuisine: 'italian',
    meals: ['DINNER'],
    prepMinutes: 10,
    cookMinutes: 25,
    serves: 4,
    ingredients: `
      305 g dried wholewheat pasta
      400 g mushrooms
      100 g walnuts
      65 g dried green lentils
      6 tomatoes
      2 onions
      4 garlic cloves
      3 tbsp olive oil`,
    steps: `
      Boil the lentils.
      Finely chop the mushrooms and walnuts.
      Fry the onions in the oil, add the mushrooms, and let them brown for ten minutes.
      Add the garlic, walnuts, lentils and tomatoes, and simmer for ten minutes. Meanwhile, boil the pasta.
      Spoon the sauce over the pasta.`,
  },
  {
    name: 'Ratatouille with white beans',
    about: 'Summer vegetables that would rather not be rushed.',
    cook: 'Mara',
    cuisine: 'french',
    meals: ['DINNER'],
    prepMinutes: 20,
    cookMinutes: 45,
    serves: 4,
    ingredients: `
      250 g aubergine
      2 courgettes
      2 peppers
      6 tomatoes
      2 onions
      4 garlic cloves
      240 g tinned white beans
      4 tbsp olive oil
      3 tbsp fresh herbs`,
    steps: `
      Fry the cubed aubergine until golden and take it out. Do the same with the courgettes.
      Soften the onions and peppers in the same pan, then add the garlic and tomatoes.
      Return everything to the pan, and simmer for half an hour.
      Add the beans and herbs, and serve warm rather than hot.`,
  },
];
