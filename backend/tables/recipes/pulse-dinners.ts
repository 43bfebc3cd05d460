import type { WrittenRecipe } from './written-recipe.ts';

export const pulseDinners: WrittenRecipe[] = [
  {
    name: 'Three-bean chilli',
    about: 'It’s cheap, makes a big pot and freezes well.',
    cook: 'Ben',
    cuisine: 'hispanic',
    meals: ['DINNER', 'LUNCH'],
    prepMinutes: 15,
    cookMinutes: 40,
    serves: 6,
    ingredients: `
      240 g tinned kidney beans
      240 g tinned black beans
      240 g tinned white beans
      8 tomatoes
      2 onions
      2 peppers
      160 g sweetcorn
      1 chilli
      4 garlic cloves
      3 tbsp olive oil
      10 g dark chocolate`,
    steps: `
      Soften the onions and peppers in the oil for ten minutes.
      Add the garlic and the chopped chilli, then the tomatoes, and simmer for fifteen minutes.
      Add the beans and sweetcorn, and cook for another quarter of an hour.
      Stir in the chocolate, and add salt to taste.`,
    note: 'If you’re cooking for children, start with half the chilli.',
  },
  {
    name: 'Sweet potato and black bean tacos',
    about: 'Everybody builds their own, which is half the fun.',
    cook: 'Noor',
    cuisine: 'hispanic',
    meals: ['DINNER'],
    prepMinutes: 15,
    cookMinutes: 25,
    serves: 2,
    ingredients: `
      300 g sweet potatoes
      240 g tinned black beans
      4 flatbreads
      100 g red cabbage
      100 g avocado
      2 tbsp olive oil
      3 wedges of lime
      2 tbsp fresh herbs`,
    steps: `
      Cube the sweet potatoes, toss them in the oil, and roast them at 200 °C for twenty-five minutes.
      Slice the cabbage thinly, and mix it with half the lime juice.
      Warm the beans and the flatbreads.
      Pile everything onto the flatbreads, and finish with the avocado and herbs.`,
  },
  {
    name: 'Cauliflower and chickpea curry',
    about: 'Golden, gently spiced and creamy with cashews.',
    cook: 'Ida',
    cuisine: 'indian',
    meals: ['DINNER', 'LUNCH'],
    prepMinutes: 10,
    cookMinutes: 30,
    serves: 4,
    ingredients: `
      500 g cauliflower
      240 g tinned chickpeas
      4 tomatoes
      2 onions
      3 garlic cloves
      3 tsp ginger
      1 chilli
      2 tbsp olive oil
      60 g cashews
      205 g uncooked brown rice`,
    steps: `
      Boil the rice.
      Blend the cashews with a cup of hot water.
      Soften the onions in the oil, then add the garlic, ginger and chilli.
      Add the tomatoes and cauliflower, and simmer for fifteen minutes.
      Stir in the chickpeas and cashew cream, and serve with the rice.`,
  },
  {
    name: 'Red lentil dal with spinach',
    about: 'Cheap, warming and worth knowing by heart.',
    cook: 'Noor',
    cuisine: 'indian',
    meals: ['DINNER', 'LUNCH'],
    prepMinutes: 10,
    cookMinutes: 25,
    serves: 4,
    ingredients: `
      245 g dried red lentils
      200 g spinach
      2 onions
      4 garlic cloves
      3 tsp ginger
      1 chilli
      3 tomatoes
      2 tbsp olive oil
      4 flatbreads`,
    steps: `
      Boil the lentils until soft.
      Brown the sliced onions slowly in the oil, and set some aside for the top.
      Add the garlic, ginger, chilli and tomatoes, and cook until the oil separates.
      Add the lentils and a little water, and simmer for ten minutes.
      Stir in the spinach, and serve with the flatbreads and the onions.`,
  },
  {
    name: 'Spinach, sweet potato and lentil dhal',
    about: 'One pot, and the leftovers taste even better the next day.',
    cook: 'Ida',
    cuisine: 'indian',
    meals: ['DINNER', 'LUNCH'],
    prepMinutes: 10,
    cookMinutes: 30,
    serves: 4,
    ingredients: `
      250 g red lentils
      2 sweet potatoes
      200 g spinach
      1 onion
      3 garlic cloves
      3 tsp ginger
      1 tbsp olive oil
      1 tsp turmeric
      1 tsp cumin
      900 ml vegetable stock
      1 wedge of lemon`,
    steps: `
      Fry the chopped onion, garlic and ginger in the oil, then add the spices.
      Add the cubed sweet potatoes, lentils and stock, and simmer for twenty minutes, until the lentils are soft.
      Stir in the spinach, and season with salt and lemon.`,
  },
  {
    name: 'Black bean burgers',
    about: 'Crisp outside, soft inside, and they won’t fall apart.',
    cook: 'Ben',
    cuisine: 'american',
    meals: ['DINNER'],
    prepMinutes: 20,
    cookMinutes: 12,
    serves: 4,
    ingredients: `
      480 g tinned black beans
      80 g porridge oats
      1 egg
      1 onion
      2 garlic cloves
      2 tbsp olive oil
      8 slices of wholemeal bread
      2 tomatoes
      80 g lettuce
      140 g avocado`,
    steps: `
      Crush the beans with a fork, then mix in the oats, egg, chopped onion and garlic.
      Shape into four burgers, and chill for twenty minutes.
      Fry the burgers in the oil for five minutes on each side.
      Serve them in the toasted bread with the vegetables.`,
  },
];
