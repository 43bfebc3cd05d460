import type { WrittenRecipe } from './written-recipe.ts';

export const meatDinners: WrittenRecipe[] = [
  {
    name: 'Chicken and spinach curry',
    about: 'Mild, creamy and ready when the rice is.',
    cook: 'Noor',
    cuisine: 'indian',
    meals: ['DINNER'],
    prepMinutes: 10,
    cookMinutes: 30,
    serves: 4,
    ingredients: `
      500 g chicken breast
      300 g spinach
      240 g tinned chickpeas
      4 tomatoes
      2 onions
      4 garlic cloves
      4 tsp ginger
      2 tbsp olive oil
      150 g natural yoghurt
      205 g uncooked brown rice`,
    steps: `
      Boil the rice.
      Brown the chicken pieces in the oil, then set them aside.
      Soften the onions in the same pan, add the garlic and ginger, then the chopped tomatoes.
      Add the chickpeas and browned chicken, and simmer for ten minutes, until there’s no pink left in the meat.
      Add the spinach, then stir in the yoghurt off the heat. Serve with the rice.`,
  },
  {
    name: 'Beef and root vegetable stew',
    about: 'For a slow Sunday, when the oven can take its time.',
    cook: 'Theo',
    cuisine: 'scottish',
    meals: ['DINNER'],
    prepMinutes: 20,
    cookMinutes: 120,
    serves: 6,
    ingredients: `
      600 g beef steak
      6 carrots
      500 g potatoes
      3 onions
      240 g tinned white beans
      200 g mushrooms
      4 garlic cloves
      2 tbsp olive oil
      4 tbsp fresh herbs`,
    steps: `
      Cube the beef, and brown it in the oil in an ovenproof pot.
      Add the vegetables and enough water to cover them.
      Put on the lid, and cook at 160 °C for an hour and a half.
      Stir in the beans and herbs, and cook for another half an hour.`,
  },
  {
    name: 'Roast chicken with kale and roots',
    about: 'Crisp skin, sweet roots and greens that soak up the juices.',
    cook: 'Ben',
    cuisine: 'french',
    meals: ['DINNER'],
    prepMinutes: 15,
    cookMinutes: 60,
    serves: 4,
    ingredients: `
      4 raw chicken legs
      4 carrots
      240 g beetroot
      300 g sweet potatoes
      200 g kale
      3 tbsp olive oil
      4 wedges of lemon`,
    steps: `
      Cut the root vegetables into chunks, toss in half the oil, and spread on a tray.
      Lay the chicken on top, and roast at 200 °C for fifty minutes, until the juices run clear.
      Rub the kale with the rest of the oil, and add it for the last five minutes.
      Squeeze the lemon over everything.`,
  },
  {
    name: 'Beef and lentil bolognese',
    about: 'Half the meat, all the comfort.',
    cook: 'Mara',
    cuisine: 'italian',
    meals: ['DINNER'],
    prepMinutes: 15,
    cookMinutes: 45,
    serves: 6,
    ingredients: `
      375 g beef mince
      100 g dried green lentils
      3 carrots
      2 sticks of celery
      2 onions
      3 garlic cloves
      8 tomatoes
      2 tbsp olive oil
      460 g dried wholewheat pasta
      4 tbsp parmesan`,
    steps: `
      Boil the lentils.
      Brown the mince in the oil, then set it aside.
      Soften the finely chopped vegetables in the same pan for ten minutes.
      Return the meat to the pan with the tomatoes, and simmer for half an hour. Meanwhile, boil the pasta.
      Stir in the lentils, and serve over the pasta with the parmesan.`,
  },
  {
    name: 'Chicken with mushrooms and herbs',
    about: 'Sunday flavours on a Wednesday.',
    cook: 'Theo',
    cuisine: 'french',
    meals: ['DINNER'],
    prepMinutes: 10,
    cookMinutes: 25,
    serves: 4,
    ingredients: `
      480 g chicken breast
      300 g mushrooms
      2 onions
      2 garlic cloves
      2 tbsp olive oil
      150 g Greek yoghurt
      3 tbsp fresh herbs
      700 g potatoes`,
    steps: `
      Boil the potatoes.
      Brown the chicken in half the oil, then set it aside.
      Fry the onions and mushrooms in the rest of the oil until golden, then add the garlic and a cup of water.
      Return the chicken to the pan for ten minutes, until there’s no pink left inside. Take the pan off the heat, and stir in the yoghurt and herbs.`,
  },
  {
    name: 'Mince with potatoes and peas',
    about: 'What Grandma makes when she hears you’re tired.',
    cook: 'Ben',
    cuisine: 'scottish',
    meals: ['DINNER'],
    prepMinutes: 10,
    cookMinutes: 35,
    serves: 4,
    ingredients: `
      500 g beef mince
      700 g potatoes
      3 carrots
      2 onions
      160 g peas
      240 g tinned kidney beans
      300 ml vegetable stock
      1 tbsp olive oil`,
    steps: `
      Brown the mince and onions in the oil.
      Add the sliced carrots and the stock, cover the pan, and simmer for twenty-five minutes.
      Boil the potatoes, and crush them with a fork.
      Stir the peas and beans into the mince for the last five minutes.`,
  },
  {
    name: 'Beef and broccoli stir-fry',
    about: 'Chop everything before you heat the pan.',
    cook: 'Ida',
    cuisine: 'asian',
    meals: ['DINNER'],
    prepMinutes: 15,
    cookMinutes: 30,
    serves: 2,
    ingredients: `
      1 beef steak
      240 g broccoli
      1 pepper
      125 g uncooked brown rice
      2 tbsp soy sauce
      3 tsp ginger
      2 garlic cloves
      1 tbsp olive oil
      30 g cashews`,
    steps: `
      Boil the rice.
      Slice the beef thinly, and toss it in the soy sauce.
      Fry the beef in the hot oil for a minute, then set it aside.
      Fry the broccoli and pepper for four minutes, then add the ginger and garlic.
      Return the beef to the pan, toss quickly, and serve on the rice with the cashews.`,
  },
];
