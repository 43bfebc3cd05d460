import type { WrittenRecipe } from './written-recipe.ts';

export const desserts: WrittenRecipe[] = [
  {
    name: 'Baked apples with hazelnuts',
    about: 'Your kitchen will smell of autumn.',
    cook: 'Theo',
    cuisine: 'american',
    meals: ['DESSERTS'],
    prepMinutes: 10,
    cookMinutes: 30,
    serves: 4,
    ingredients: `
      4 apples
      60 g hazelnuts
      40 g raisins
      40 g porridge oats
      1 tbsp olive oil
      300 g Greek yoghurt`,
    steps: `
      Core the apples, and stand them in a dish.
      Mix the chopped nuts, raisins, oats and oil, and fill the apples with the mixture.
      Bake at 180 °C for half an hour, then serve with the yoghurt.`,
  },
  {
    name: 'Dark chocolate avocado mousse',
    about: 'Nobody will guess what makes it so smooth.',
    cook: 'Ida',
    cuisine: 'french',
    meals: ['DESSERTS'],
    prepMinutes: 10,
    cookMinutes: 5,
    serves: 4,
    ingredients: `
      100 g dark chocolate
      210 g avocado
      2 tbsp maple syrup
      100 g raspberries`,
    steps: `
      Melt the chocolate, and let it cool for a few minutes.
      Blend the chocolate with the avocado and maple syrup until silky.
      Chill for an hour, and serve with the raspberries.`,
  },
  {
    name: 'Frozen mango yoghurt',
    about: 'As good as ice cream on a hot day. Just freeze the mango the night before.',
    cook: 'Noor',
    cuisine: 'indian',
    meals: ['DESSERTS', 'SNACKS'],
    prepMinutes: 5,
    cookMinutes: 0,
    serves: 4,
    ingredients: `
      400 g mango
      300 g natural yoghurt
      2 wedges of lime`,
    steps: `
      Cut the mango into cubes, and freeze them overnight.
      Blend the frozen mango with the yoghurt and lime juice, and serve straight away.`,
  },
  {
    name: 'Raspberry oat crumble',
    about: 'For everyone who thinks the crumble is the best bit.',
    cook: 'Theo',
    cuisine: 'scottish',
    meals: ['DESSERTS'],
    prepMinutes: 10,
    cookMinutes: 30,
    serves: 4,
    ingredients: `
      400 g raspberries
      2 apples
      120 g porridge oats
      60 g hazelnuts
      2 tbsp olive oil
      2 tbsp maple syrup`,
    steps: `
      Slice the apples into a dish, and scatter the raspberries over them.
      Rub the oats, chopped nuts, oil and syrup together.
      Cover the fruit with the crumble, and bake at 180 °C for half an hour.`,
  },
  {
    name: 'Pears with dark chocolate',
    about: 'A simple dessert that’s good enough for guests.',
    cook: 'Mara',
    cuisine: 'french',
    meals: ['DESSERTS'],
    prepMinutes: 5,
    cookMinutes: 20,
    serves: 4,
    ingredients: `
      4 pears
      60 g dark chocolate
      30 g almonds
      1 wedge of lemon`,
    steps: `
      Peel the pears, and simmer them in water with the lemon for fifteen minutes.
      Melt the chocolate with two spoonfuls of the hot water from the pears.
      Pour the sauce over the pears, and finish with the toasted almonds.`,
  },
  {
    name: 'Grilled peaches with yoghurt',
    about: 'The grill’s still hot, so why not?',
    cook: 'Ben',
    cuisine: 'italian',
    meals: ['DESSERTS'],
    prepMinutes: 5,
    cookMinutes: 8,
    serves: 4,
    ingredients: `
      4 peaches
      300 g Greek yoghurt
      40 g almonds
      2 tsp honey
      1 tbsp fresh herbs`,
    steps: `
      Halve the peaches and grill them, cut side down, until lightly charred.
      Serve with the yoghurt on the side.
      Finish with the chopped almonds, honey and a few mint leaves.`,
  },
];
