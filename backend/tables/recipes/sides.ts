import type { WrittenRecipe } from './written-recipe.ts';

export const sides: WrittenRecipe[] = [
  {
    name: 'Red cabbage slaw',
    about: 'Crunch and colour for anything from tacos to roast chicken.',
    cook: 'Ben',
    cuisine: 'american',
    meals: ['SIDES_APPETIZERS'],
    prepMinutes: 15,
    cookMinutes: 0,
    serves: 4,
    ingredients: `
      320 g red cabbage
      2 carrots
      1 apple
      100 g natural yoghurt
      2 wedges of lemon
      2 tbsp sunflower seeds`,
    steps: `
      Shred the cabbage, carrots and apple.
      Mix the yoghurt with the lemon juice, and toss everything together.
      Scatter the seeds over the slaw.`,
  },
  {
    name: 'Green beans with almonds',
    about: 'A side that disappears before the main course does.',
    cook: 'Mara',
    cuisine: 'french',
    meals: ['SIDES_APPETIZERS'],
    prepMinutes: 5,
    cookMinutes: 8,
    serves: 4,
    ingredients: `
      400 g green beans
      40 g almonds
      1 tbsp olive oil
      2 garlic cloves
      2 wedges of lemon`,
    steps: `
      Boil the beans for four minutes, and drain them.
      Toast the chopped almonds and garlic in the oil.
      Toss in the beans, then squeeze over the lemon.`,
  },
  {
    name: 'Roast broccoli with garlic',
    about: 'Everyone goes for the crispy bits first.',
    cook: 'Ida',
    cuisine: 'italian',
    meals: ['SIDES_APPETIZERS'],
    prepMinutes: 5,
    cookMinutes: 18,
    serves: 4,
    ingredients: `
      500 g broccoli
      4 garlic cloves
      2 tbsp olive oil
      2 tbsp parmesan
      2 wedges of lemon`,
    steps: `
      Cut the broccoli into florets and slice the stalk.
      Toss the broccoli in the oil, then roast at 220 °C for fifteen minutes.
      Add the sliced garlic for the last five minutes, then finish with the parmesan and lemon.`,
  },
  {
    name: 'Cucumber yoghurt with herbs',
    about: 'Cool, fresh and just right with any curry.',
    cook: 'Noor',
    cuisine: 'indian',
    meals: ['SIDES_APPETIZERS'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 4,
    ingredients: `
      160 g cucumber
      300 g natural yoghurt
      1 garlic clove
      2 tbsp fresh herbs
      1 wedge of lemon`,
    steps: `
      Grate the cucumber and squeeze out the water.
      Stir the cucumber into the yoghurt with the crushed garlic, herbs and lemon juice.`,
  },
  {
    name: 'Sweet potato wedges',
    about: 'For crisp edges, don’t crowd the tray.',
    cook: 'Ben',
    cuisine: 'american',
    meals: ['SIDES_APPETIZERS', 'SNACKS'],
    prepMinutes: 5,
    cookMinutes: 35,
    serves: 4,
    ingredients: `
      600 g sweet potatoes
      2 tbsp olive oil
      1 pinch of salt
      100 g natural yoghurt
      1 wedge of lime`,
    steps: `
      Cut the sweet potatoes into wedges, then toss them in the oil and salt.
      Spread the wedges out on a tray and roast at 210 °C for thirty-five minutes, turning once.
      Stir the lime juice into the yoghurt for dipping.`,
  },
];
