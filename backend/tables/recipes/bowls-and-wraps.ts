import type { WrittenRecipe } from './written-recipe.ts';

export const bowlsAndWraps: WrittenRecipe[] = [
  {
    name: 'Chicken burrito bowl',
    about: 'Everything you love about a burrito, with twice the vegetables.',
    cook: 'Ben',
    cuisine: 'hispanic',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 15,
    cookMinutes: 30,
    serves: 2,
    ingredients: `
      240 g chicken breast
      105 g uncooked brown rice
      120 g tinned black beans
      80 g sweetcorn
      140 g avocado
      2 tomatoes
      1 tbsp olive oil
      2 wedges of lime`,
    steps: `
      Boil the rice.
      Fry the chicken in the oil for six minutes on each side, until there’s no pink left inside, then slice it.
      Warm the rice with the beans and sweetcorn.
      Divide everything between two bowls, and top with the chopped tomatoes, avocado and lime.`,
  },
  {
    name: 'Falafel and hummus wrap',
    about: 'Soft flatbread around something crisp, something creamy and something pickled.',
    cook: 'Noor',
    cuisine: 'mediterranean',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 10,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      2 flatbreads
      8 falafel
      80 g hummus
      80 g red cabbage
      80 g cucumber
      60 g sauerkraut
      40 g lettuce`,
    steps: `
      Warm the falafel in the oven, adding the flatbreads for the last minute.
      Spread the hummus on the bread.
      Add the salad vegetables, sauerkraut and falafel, then roll up the wraps.`,
  },
  {
    name: 'Turkey and avocado sandwich',
    about: 'A sandwich with some life in it, thanks to a spoonful of kimchi.',
    cook: 'Ben',
    cuisine: 'american',
    meals: ['LUNCH'],
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 1,
    ingredients: `
      2 slices of wholemeal bread
      3 slices of turkey
      50 g avocado
      30 g kimchi
      20 g lettuce
      1 tomato`,
    steps: `
      Mash the avocado on one slice of bread.
      Add the lettuce, turkey, sliced tomato and kimchi.
      Close the sandwich, press it gently, and cut it in half.`,
  },
  {
    name: 'Salmon rice bowl with edamame',
    about: 'Warm rice, cool vegetables and salmon in a sticky glaze.',
    cook: 'Ida',
    cuisine: 'asian',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 15,
    cookMinutes: 30,
    serves: 2,
    ingredients: `
      2 salmon fillets
      125 g uncooked brown rice
      160 g edamame
      160 g cucumber
      1 carrot
      70 g avocado
      2 tbsp soy sauce
      2 tsp ginger
      1 tsp honey`,
    steps: `
      Boil the rice, adding the edamame for the last five minutes.
      Mix the soy sauce, ginger and honey, and spoon half of the mixture over the salmon.
      Grill the salmon for eight minutes, until it flakes easily.
      Divide the rice and edamame between two bowls, and add the vegetables and salmon.
      Spoon the rest of the sauce over the top.`,
  },
  {
    name: 'Bean and avocado burrito',
    about: 'Wrap it tightly and it’ll travel well.',
    cook: 'Ben',
    cuisine: 'hispanic',
    meals: ['LUNCH'],
    prepMinutes: 10,
    cookMinutes: 25,
    serves: 2,
    ingredients: `
      2 flatbreads
      240 g tinned kidney beans
      60 g uncooked brown rice
      140 g avocado
      2 tomatoes
      40 g lettuce
      30 g cheddar
      2 wedges of lime`,
    steps: `
      Boil the rice.
      Warm the beans with the rice, and crush some of them.
      Mash the avocado with the lime juice, and spread it on the flatbreads.
      Add everything else, fold in the sides and roll up.
      Toast the burritos in a dry pan until they hold together.`,
  },
  {
    name: 'Halloumi and pepper flatbread',
    about: 'A handful of summer.',
    cook: 'Mara',
    cuisine: 'mediterranean',
    meals: ['LUNCH', 'SNACKS'],
    prepMinutes: 5,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      2 flatbreads
      4 slices of halloumi
      2 peppers
      60 g hummus
      80 g cucumber
      1 tbsp olive oil
      1 wedge of lemon`,
    steps: `
      Fry the sliced peppers in the oil until soft.
      Push the peppers aside, and fry the halloumi until golden.
      Warm the flatbreads, spread with the hummus, add everything else, and squeeze the lemon over the top.`,
  },
  {
    name: 'Kimchi fried rice with egg',
    about: 'The best thing that can happen to yesterday’s rice.',
    cook: 'Noor',
    cuisine: 'asian',
    meals: ['LUNCH', 'DINNER'],
    prepMinutes: 5,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      125 g uncooked brown rice
      120 g kimchi
      2 eggs
      80 g peas
      1 carrot
      2 garlic cloves
      1 tbsp soy sauce
      1 tbsp olive oil`,
    steps: `
      Boil the rice the day before.
      Fry the grated carrot, garlic and half the kimchi in the oil.
      Add the rice and peas, and don’t stir until the rice is crisp underneath.
      Stir in the soy sauce. Fry the eggs, and put them on top with the rest of the kimchi.`,
    note: 'Cool the rice within an hour of cooking it, keep it in the fridge, and use it the next day. Fry it until it’s steaming hot all the way through.',
  },
];
