import type { WrittenRecipe } from './written-recipe.ts';

export const fishDinners: WrittenRecipe[] = [
  {
    name: 'Salmon with potatoes and green beans',
    about: 'One tray, one timer, one good dinner.',
    cook: 'Theo',
    cuisine: 'scottish',
    meals: ['DINNER'],
    prepMinutes: 10,
    cookMinutes: 35,
    serves: 2,
    ingredients: `
      2 salmon fillets
      350 g potatoes
      160 g green beans
      2 tbsp olive oil
      2 wedges of lemon
      2 tbsp fresh herbs`,
    steps: `
      Halve the potatoes, toss them in half the oil, and roast them at 200 °C for twenty minutes.
      Add the beans and salmon, and drizzle with the rest of the oil.
      Roast for another twelve minutes, and serve with the lemon and herbs.`,
  },
  {
    name: 'Ginger prawn noodles',
    about: 'Faster than ordering in, and fresher too.',
    cook: 'Ben',
    cuisine: 'asian',
    meals: ['DINNER'],
    prepMinutes: 10,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      200 g prawns
      115 g dried egg noodles
      160 g broccoli
      1 pepper
      3 tsp ginger
      2 garlic cloves
      2 tbsp soy sauce
      1 tbsp olive oil
      30 g cashews`,
    steps: `
      Boil the noodles.
      Fry the broccoli and the sliced pepper in the oil for four minutes.
      Add the prawns, ginger and garlic, and fry until the prawns are pink.
      Toss everything with the noodles and soy sauce, and top with the cashews.`,
  },
  {
    name: 'White fish on green lentils',
    about: 'Tender fish, earthy lentils and a spoonful of yoghurt.',
    cook: 'Theo',
    cuisine: 'french',
    meals: ['DINNER'],
    prepMinutes: 10,
    cookMinutes: 20,
    serves: 2,
    ingredients: `
      2 white fish fillets
      100 g dried green lentils
      2 carrots
      1 onion
      80 g spinach
      2 tbsp olive oil
      60 g natural yoghurt
      2 wedges of lemon`,
    steps: `
      Boil the lentils.
      Soften the finely chopped carrots and onion in half the oil.
      Add the lentils and the spinach, and warm them through.
      Fry the fish in the rest of the oil for three minutes on each side, until it flakes easily.
      Serve the fish on the lentils, with the yoghurt and lemon.`,
  },
  {
    name: 'Prawn paella with peas',
    about: 'Don’t stir: the crust at the bottom is the best part.',
    cook: 'Theo',
    cuisine: 'hispanic',
    meals: ['DINNER'],
    prepMinutes: 15,
    cookMinutes: 35,
    serves: 4,
    ingredients: `
      400 g prawns
      250 g uncooked brown rice
      160 g peas
      2 peppers
      3 tomatoes
      1 onion
      3 garlic cloves
      3 tbsp olive oil
      250 ml vegetable stock
      4 wedges of lemon`,
    steps: `
      Boil the rice.
      Soften the onion and peppers in the oil, then add the garlic and grated tomatoes.
      Stir in the rice and stock, spread the rice out, and don’t stir again.
      Cook for ten minutes, until the rice crackles at the edges.
      Press in the prawns and peas, and cook with the lid on for five minutes, until the prawns are pink. Serve with the lemon.`,
  },
  {
    name: 'Tuna and tomato pasta',
    about: 'Nothing planned for dinner? Make this.',
    cook: 'Mara',
    cuisine: 'italian',
    meals: ['DINNER', 'LUNCH'],
    prepMinutes: 5,
    cookMinutes: 15,
    serves: 2,
    ingredients: `
      155 g dried wholewheat pasta
      1 tin of tuna
      4 tomatoes
      10 olives
      1 onion
      2 garlic cloves
      1 tbsp olive oil
      2 tbsp fresh herbs`,
    steps: `
      Soften the onion and garlic in the oil.
      Add the chopped tomatoes and the olives, and simmer for eight minutes. Meanwhile, boil the pasta.
      Toss in the pasta and tuna, and finish with the herbs.`,
  },
  {
    name: 'Coconut fish curry',
    about: 'Gently spiced, with a sauce that calls for more rice.',
    cook: 'Noor',
    cuisine: 'indian',
    meals: ['DINNER'],
    prepMinutes: 10,
    cookMinutes: 30,
    serves: 4,
    ingredients: `
      4 white fish fillets
      200 ml coconut milk
      200 g green beans
      3 tomatoes
      1 onion
      3 garlic cloves
      3 tsp ginger
      1 chilli
      1 tbsp olive oil
      250 g uncooked brown rice
      2 wedges of lime`,
    steps: `
      Boil the rice.
      Soften the onion in the oil, then add the garlic, ginger and chilli.
      Add the tomatoes and coconut milk, and simmer for ten minutes.
      Add the beans, and cook for three minutes. Add the fish in large pieces, and cook for another five minutes without stirring.
      Serve with the rice and lime.`,
  },
  {
    name: 'Fish tacos with lime slaw',
    about: 'Crunch, heat and a squeeze of lime.',
    cook: 'Ben',
    cuisine: 'hispanic',
    meals: ['DINNER'],
    prepMinutes: 15,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      2 white fish fillets
      4 flatbreads
      160 g red cabbage
      1 carrot
      60 g natural yoghurt
      1 chilli
      1 tbsp olive oil
      3 wedges of lime`,
    steps: `
      Shred the cabbage and carrot, and mix them with the yoghurt and half the lime juice.
      Fry the fish in the oil for three minutes on each side, until it flakes easily, and break it into pieces.
      Warm the flatbreads, fill them with the slaw and fish, and top with the chilli and the rest of the lime juice.`,
  },
];
