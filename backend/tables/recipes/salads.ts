import type { WrittenRecipe } from './written-recipe.ts';

export const salads: WrittenRecipe[] = [
  {
    name: 'Chickpea salad with feta',
    about: 'Crisp, filling and ideal for a lunch box.',
    cook: 'Mara',
    cuisine: 'mediterranean',
    meals: ['LUNCH', 'SIDES_APPETIZERS'],
    prepMinutes: 15,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      240 g tinned chickpeas
      1 red pepper
      160 g cucumber
      2 tomatoes
      50 g feta
      10 olives
      2 tbsp olive oil
      2 wedges of lemon
      3 tbsp fresh herbs`,
    steps: `
      Cut the vegetables into chickpea-sized pieces.
      Toss everything with the oil and lemon juice.
      Crumble the feta over the salad just before you eat.`,
  },
  {
    name: 'Tuna and white bean salad',
    about: 'From cupboard to table in ten minutes.',
    cook: 'Theo',
    cuisine: 'italian',
    meals: ['LUNCH'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      1 tin of tuna
      240 g tinned white beans
      100 g mixed salad
      2 tomatoes
      1 onion
      2 tbsp olive oil
      2 wedges of lemon`,
    steps: `
      Slice the onion thinly, and soak it in the lemon juice for five minutes.
      Mix in the beans, the chopped tomatoes and the oil.
      Serve on the salad leaves, with the tuna on top.`,
  },
  {
    name: 'Quinoa salad with pomegranate',
    about: 'Colourful enough for guests, simple enough for a Tuesday.',
    cook: 'Mara',
    cuisine: 'mediterranean',
    meals: ['LUNCH', 'DINNER', 'SIDES_APPETIZERS'],
    prepMinutes: 15,
    cookMinutes: 15,
    serves: 4,
    ingredients: `
      195 g uncooked quinoa
      100 g pomegranate seeds
      160 g cucumber
      60 g almonds
      240 g tinned chickpeas
      3 tbsp olive oil
      3 wedges of lemon
      6 tbsp fresh herbs`,
    steps: `
      Boil the quinoa, and let it cool.
      Toast the almonds in a dry pan, and chop them.
      Mix everything, and let the salad rest for ten minutes before serving.`,
  },
  {
    name: 'Chicken and kale caesar',
    about: 'The classic everybody knows, with kale for extra bite.',
    cook: 'Ben',
    cuisine: 'american',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 15,
    cookMinutes: 12,
    serves: 2,
    ingredients: `
      240 g chicken breast
      160 g kale
      80 g lettuce
      2 slices of sourdough bread
      100 g natural yoghurt
      2 tbsp parmesan
      1 garlic clove
      2 tbsp olive oil
      2 wedges of lemon`,
    steps: `
      Fry the chicken in half the oil for six minutes on each side, until there’s no pink left inside, then let it rest.
      Toast the torn bread in the same pan.
      Mix the yoghurt, parmesan, crushed garlic and lemon juice.
      Rub the kale with the rest of the oil, then toss everything together.`,
  },
  {
    name: 'Potato and green bean salad with tuna',
    about: 'A long lunch by the sea, wherever you are.',
    cook: 'Mara',
    cuisine: 'french',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 15,
    cookMinutes: 15,
    serves: 2,
    ingredients: `
      1 tin of tuna
      350 g potatoes
      160 g green beans
      2 boiled eggs
      150 g cherry tomatoes
      12 olives
      40 g lettuce
      2 tbsp olive oil
      2 wedges of lemon`,
    steps: `
      Boil the potatoes until tender, adding the beans for the last four minutes. Boil the eggs for eight minutes in another pan.
      Dress the potatoes and beans with the oil and lemon juice while they’re still warm.
      Arrange them on the lettuce with the tomatoes, olives, tuna and halved eggs.`,
  },
  {
    name: 'Beetroot and lentil salad with walnuts',
    about: 'Earthy, sweet and crunchy in one forkful.',
    cook: 'Ida',
    cuisine: 'french',
    meals: ['LUNCH', 'SIDES_APPETIZERS'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      240 g beetroot
      200 g cooked green lentils
      80 g mixed salad
      40 g walnuts
      1 green apple
      2 tbsp olive oil
      2 wedges of lemon`,
    steps: `
      Cut the beetroot and the apple into matchsticks.
      Toss them with the lentils, oil and lemon juice.
      Serve on the salad leaves, with chopped walnuts.`,
  },
  {
    name: 'Watermelon salad with feta and herbs',
    about: 'Sweet, salty and gone before the barbecue is hot.',
    cook: 'Noor',
    cuisine: 'mediterranean',
    meals: ['SIDES_APPETIZERS', 'SNACKS'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 4,
    ingredients: `
      600 g watermelon
      100 g feta
      160 g cucumber
      3 tbsp fresh herbs
      2 wedges of lime
      2 tbsp pumpkin seeds`,
    steps: `
      Cube the melon, and let it drain for a few minutes.
      Toss the melon with the cucumber, herbs and lime juice.
      Crumble the feta over the salad, and scatter the seeds on top.`,
  },
  {
    name: 'Warm couscous with halloumi',
    about: 'The couscous soaks while you fry everything else.',
    cook: 'Theo',
    cuisine: 'mediterranean',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 10,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      110 g uncooked couscous
      4 slices of halloumi
      1 courgette
      1 pepper
      120 g tinned chickpeas
      1 tbsp olive oil
      2 wedges of lemon
      3 tbsp fresh herbs`,
    steps: `
      Cover the couscous with boiling water, and let it soak.
      Fry the sliced courgette and pepper in the oil until charred in places.
      Stir the vegetables into the couscous with the chickpeas, herbs and lemon juice.
      Fry the halloumi for two minutes on each side, and lay it on top.`,
  },
];
