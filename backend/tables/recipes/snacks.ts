import type { WrittenRecipe } from './written-recipe.ts';

export const snacks: WrittenRecipe[] = [
  {
    name: 'Date and nut bites',
    about: 'Sweet, chewy, and no oven needed.',
    cook: 'Ida',
    cuisine: 'mediterranean',
    meals: ['SNACKS', 'DESSERTS'],
    prepMinutes: 15,
    cookMinutes: 0,
    serves: 8,
    ingredients: `
      150 g dates
      100 g almonds
      60 g porridge oats
      3 tbsp peanut butter
      2 tbsp chia seeds`,
    steps: `
      Soak the dates in hot water for five minutes, and drain them.
      Blend everything into a sticky dough.
      Roll the dough into sixteen balls, and chill them for half an hour.`,
  },
  {
    name: 'Crisp roasted chickpeas',
    about: 'For those moments when only crisps will do.',
    cook: 'Noor',
    cuisine: 'mediterranean',
    meals: ['SNACKS'],
    prepMinutes: 5,
    cookMinutes: 30,
    serves: 4,
    ingredients: `
      480 g tinned chickpeas
      2 tbsp olive oil
      1 pinch of salt`,
    steps: `
      Dry the chickpeas well with a tea towel.
      Toss the chickpeas in the oil and salt, then spread out on a tray.
      Roast at 200 °C for half an hour, shaking the tray twice.`,
  },
  {
    name: 'Hummus with crunchy vegetables',
    about: 'A plate to share, or to keep all to yourself.',
    cook: 'Mara',
    cuisine: 'mediterranean',
    meals: ['SNACKS', 'SIDES_APPETIZERS'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      120 g hummus
      2 carrots
      1 pepper
      160 g cucumber
      1 tbsp sunflower seeds`,
    steps: `
      Cut the vegetables into sticks.
      Put the hummus in a small bowl, and scatter the seeds over it.`,
  },
  {
    name: 'Guacamole with carrot sticks',
    about: 'Mash, stir, dip.',
    cook: 'Noor',
    cuisine: 'hispanic',
    meals: ['SNACKS', 'SIDES_APPETIZERS'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      140 g avocado
      1 tomato
      1 chilli
      2 wedges of lime
      1 tbsp fresh herbs
      3 carrots`,
    steps: `
      Mash the avocado with the lime juice.
      Stir in the chopped tomato, chilli and herbs.
      Cut the carrots into sticks for dipping.`,
  },
  {
    name: 'Rice cakes with peanut butter and banana',
    about: 'The snack that gets you through a late meeting.',
    cook: 'Ben',
    cuisine: 'american',
    meals: ['SNACKS', 'BREAKFAST'],
    prepMinutes: 5,
    cookMinutes: 0,
    serves: 1,
    ingredients: `
      2 rice cakes
      2 tbsp peanut butter
      1 banana
      1 tsp chia seeds`,
    steps: `
      Spread the peanut butter on the rice cakes.
      Top them with the sliced banana and the chia seeds.`,
  },
  {
    name: 'Warm spiced nuts',
    about: 'Fifteen minutes, one tray, and a jar that’s never full for long.',
    cook: 'Ida',
    cuisine: 'indian',
    meals: ['SNACKS'],
    prepMinutes: 5,
    cookMinutes: 10,
    serves: 8,
    ingredients: `
      100 g almonds
      100 g cashews
      60 g pumpkin seeds
      1 tbsp olive oil
      2 tsp ginger
      2 tsp honey
      1 pinch of salt`,
    steps: `
      Mix everything in a bowl until the nuts are glossy.
      Spread the nuts on a tray, and roast them at 160 °C for ten minutes.
      Let the nuts cool and crisp up before you put them in a jar.`,
  },
];
