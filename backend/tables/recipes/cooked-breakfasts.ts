import type { WrittenRecipe } from './written-recipe.ts';

export const cookedBreakfasts: WrittenRecipe[] = [
  {
    name: 'Green shakshuka',
    about: 'Eggs poached in spinach and peas, with feta that melts at the edges.',
    cook: 'Noor',
    cuisine: 'mediterranean',
    meals: ['BREAKFAST', 'LUNCH'],
    prepMinutes: 10,
    cookMinutes: 15,
    serves: 2,
    ingredients: `
      1 onion
      2 garlic cloves
      1 tbsp olive oil
      200 g spinach
      150 g peas
      4 eggs
      50 g feta
      3 tbsp fresh herbs`,
    steps: `
      Soften the sliced onion in the oil for five minutes, then add the garlic.
      Add the spinach and peas, and let the spinach wilt.
      Make four wells, and crack an egg into each.
      Cover and cook for five minutes, until the whites are set.
      Crumble the feta over the top, and finish with the herbs.`,
  },
  {
    name: 'Avocado toast with egg',
    about: 'A quick breakfast that keeps you going until lunch.',
    cook: 'Mara',
    cuisine: 'american',
    meals: ['BREAKFAST', 'SNACKS'],
    prepMinutes: 5,
    cookMinutes: 7,
    serves: 1,
    ingredients: `
      2 slices of rye bread
      70 g avocado
      1 boiled egg
      40 g spinach
      1 wedge of lemon
      1 tbsp sunflower seeds`,
    steps: `
      Boil the egg for seven minutes. Meanwhile, toast the bread.
      Mash the avocado with the lemon juice, and spread it on the toast.
      Top the toast with the spinach, sliced egg and seeds.`,
  },
  {
    name: 'Banana oat pancakes',
    about: 'Three ingredients make the batter. The rest is up to you.',
    cook: 'Theo',
    cuisine: 'american',
    meals: ['BREAKFAST', 'DESSERTS'],
    prepMinutes: 5,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      2 bananas
      2 eggs
      80 g porridge oats
      1 tbsp olive oil
      150 g Greek yoghurt
      100 g raspberries`,
    steps: `
      Blend the bananas, eggs and oats into a smooth batter. Let it rest for five minutes.
      Heat a little oil, and fry small pancakes for two minutes on each side.
      Serve the pancakes with the yoghurt and raspberries.`,
  },
  {
    name: 'Scrambled tofu on rye',
    about: 'Savoury, golden and as quick as scrambled eggs.',
    cook: 'Ida',
    cuisine: 'american',
    meals: ['BREAKFAST', 'LUNCH'],
    prepMinutes: 5,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      250 g tofu
      1 tbsp olive oil
      100 g mushrooms
      2 tomatoes
      80 g spinach
      1 tbsp soy sauce
      4 slices of rye bread`,
    steps: `
      Fry the sliced mushrooms in the oil until they brown.
      Crumble in the tofu, add the soy sauce, and fry for three minutes.
      Add the chopped tomatoes and the spinach, and stir until the leaves wilt.
      Pile the tofu on toasted rye bread.`,
  },
  {
    name: 'Mushroom omelette with herbs',
    about: 'Soft in the middle, and ready before your coffee.',
    cook: 'Mara',
    cuisine: 'french',
    meals: ['BREAKFAST', 'LUNCH'],
    prepMinutes: 5,
    cookMinutes: 8,
    serves: 1,
    ingredients: `
      2 eggs
      100 g mushrooms
      40 g spinach
      1 tsp olive oil
      1 tbsp fresh herbs
      1 slice of sourdough bread`,
    steps: `
      Fry the sliced mushrooms in the oil until brown, then set them aside.
      Pour in the beaten eggs, and draw the edges to the middle as they set.
      Add the mushrooms, spinach and herbs, fold the omelette over, and serve with the toasted bread.`,
  },
  {
    name: 'Eggs with black beans and salsa',
    about: 'A breakfast with enough kick to wake the whole house.',
    cook: 'Noor',
    cuisine: 'hispanic',
    meals: ['BREAKFAST'],
    prepMinutes: 10,
    cookMinutes: 12,
    serves: 2,
    ingredients: `
      4 eggs
      240 g tinned black beans
      3 tomatoes
      1 onion
      1 chilli
      2 flatbreads
      70 g avocado
      1 tbsp olive oil
      2 wedges of lime`,
    steps: `
      Chop the tomatoes, half the onion and the chilli, and stir in the lime juice.
      Soften the rest of the onion in half the oil, add the beans, and crush some of them.
      Fry the eggs in the rest of the oil.
      Warm the flatbreads, then pile on the beans, eggs, salsa and avocado.`,
  },
  {
    name: 'Salmon and egg on rye',
    about: 'A lazy Saturday breakfast, ready in a quarter of an hour.',
    cook: 'Theo',
    cuisine: 'scottish',
    meals: ['BREAKFAST', 'LUNCH'],
    prepMinutes: 5,
    cookMinutes: 8,
    serves: 2,
    ingredients: `
      4 slices of rye bread
      1 salmon fillet
      2 eggs
      80 g cucumber
      60 g natural yoghurt
      1 tbsp fresh herbs
      1 wedge of lemon`,
    steps: `
      Boil the eggs for seven minutes, and steam the salmon over the same pan until it flakes easily.
      Mix the yoghurt with the herbs and the lemon juice, and spread it on the toasted bread.
      Top with the cucumber, flaked salmon and halved eggs.`,
  },
];
