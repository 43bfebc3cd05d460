export type MealCategory = 'BREAKFAST' | 'LUNCH' | 'DINNER' | 'SNACKS' | 'SIDES_APPETIZERS' | 'DESSERTS';

/** A recipe as its cook writes it down: one ingredient or step a line, in words that the food search understands. */
export interface WrittenRecipe {
  name: string;
  about: string;
  cook: string;
  meals: MealCategory[];
  /** A file in assets/images. */
  picture: string;
  prepMinutes: number;
  cookMinutes: number;
  serves: number;
  ingredients: string;
  steps: string;
  note?: string;
}

export const recipeTable: WrittenRecipe[] = [
  {
    name: 'Overnight oats with berries',
    about: 'Stir it together in the evening, and breakfast waits for you in the fridge.',
    cook: 'Mara',
    meals: ['BREAKFAST'],
    picture: 'pre-defined-meals/oatmeal.jpeg',
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      100 g porridge oats
      300 ml kefir
      2 tbsp chia seeds
      100 g blueberries
      100 g raspberries
      30 g walnuts`,
    steps: `
      Mix the oats, the kefir and the chia seeds in a bowl.
      Cover the bowl, and leave it in the fridge overnight.
      Stir well, add a splash of water if it is too thick, and top it with the berries and the chopped walnuts.`,
    note: 'It keeps for two days, so make some for tomorrow as well.',
  },
  {
    name: 'Apple and ginger porridge',
    about: 'Warm, gently sweet and ready in ten minutes.',
    cook: 'Theo',
    meals: ['BREAKFAST'],
    picture: 'food/porridge.webp',
    prepMinutes: 5,
    cookMinutes: 8,
    serves: 2,
    ingredients: `
      100 g porridge oats
      400 ml semi-skimmed milk
      2 apples
      2 tsp ginger
      2 tbsp pumpkin seeds`,
    steps: `
      Grate the apples, and keep a few slices for the top.
      Bring the oats, the milk, the grated apple and the ginger to a gentle simmer.
      Stir for five minutes until it is creamy.
      Serve with the apple slices and the pumpkin seeds.`,
  },
  {
    name: 'Green shakshuka',
    about: 'Eggs poached among spinach and peas, with feta that melts at the edges.',
    cook: 'Noor',
    meals: ['BREAKFAST', 'LUNCH'],
    picture: 'food/fried-egg.webp',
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
      Add the spinach and the peas, and let the spinach wilt.
      Make four hollows, and crack an egg into each.
      Cover the pan for five minutes, until the whites are set.
      Crumble the feta over it, and finish with the herbs.`,
  },
  {
    name: 'Avocado toast with egg',
    about: 'A quick breakfast that keeps you going until lunch.',
    cook: 'Mara',
    meals: ['BREAKFAST', 'SNACKS'],
    picture: 'pre-defined-meals/avocado-toast.jpeg',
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
      Toast the bread.
      Mash the avocado with the lemon juice, and spread it on the toast.
      Top it with the spinach, the sliced egg and the seeds.`,
  },
  {
    name: 'Yoghurt bowl with seeds',
    about: 'Creamy, crunchy and full of good bacteria.',
    cook: 'Ida',
    meals: ['BREAKFAST', 'SNACKS'],
    picture: 'pre-defined-meals/yoghurt-with-berries.jpeg',
    prepMinutes: 5,
    cookMinutes: 0,
    serves: 1,
    ingredients: `
      150 g natural yoghurt
      80 g strawberries
      40 g blueberries
      1 tbsp pumpkin seeds
      1 tbsp chia seeds
      10 g hazelnuts`,
    steps: `
      Spoon the yoghurt into a bowl.
      Add the berries, then the seeds and the chopped hazelnuts.`,
  },
  {
    name: 'Banana oat pancakes',
    about: 'Three ingredients make the batter. The rest is up to you.',
    cook: 'Theo',
    meals: ['BREAKFAST', 'DESSERTS'],
    picture: 'food/pancakes.webp',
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
      Blend the bananas, the eggs and the oats to a smooth batter. Let it rest for five minutes.
      Heat a little oil, and fry small pancakes for two minutes on each side.
      Serve them with the yoghurt and the raspberries.`,
  },
  {
    name: 'Scrambled tofu on rye',
    about: 'Savoury, golden and ready as fast as eggs.',
    cook: 'Ida',
    meals: ['BREAKFAST', 'LUNCH'],
    picture: 'food/tofu.webp',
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
      Pile it on toasted rye bread.`,
  },
  {
    name: 'Red lentil soup with lemon',
    about: 'A soup for cold days that asks for little more than a pan.',
    cook: 'Noor',
    meals: ['LUNCH', 'DINNER'],
    picture: 'food/soup.webp',
    prepMinutes: 10,
    cookMinutes: 25,
    serves: 4,
    ingredients: `
      600 g cooked red lentils
      2 onions
      3 carrots
      3 garlic cloves
      2 tbsp olive oil
      2 tsp ginger
      4 wedges of lemon
      4 tbsp fresh herbs`,
    steps: `
      Soften the chopped onions and carrots in the oil for ten minutes.
      Add the garlic and the ginger, and stir for a minute.
      Add the lentils and a litre of water, and simmer for fifteen minutes.
      Blend half of it, stir it back in, and serve with the lemon and the herbs.`,
    note: 'Freeze what is left in portions. It tastes even better the second time.',
  },
  {
    name: 'Chickpea salad with feta',
    about: 'Crisp and filling, and happy to wait in a lunch box.',
    cook: 'Mara',
    meals: ['LUNCH', 'SIDES_APPETIZERS'],
    picture: 'food/salad.webp',
    prepMinutes: 15,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      240 g chickpeas
      1 red pepper
      160 g cucumber
      2 tomatoes
      50 g feta
      10 olives
      2 tbsp olive oil
      2 wedges of lemon
      3 tbsp fresh herbs`,
    steps: `
      Cut the vegetables into pieces the size of the chickpeas.
      Toss everything with the oil and the lemon juice.
      Crumble the feta over it just before you eat.`,
  },
  {
    name: 'Tuna and white bean salad',
    about: 'From the cupboard to the table in ten minutes.',
    cook: 'Theo',
    meals: ['LUNCH'],
    picture: 'food/tuna.webp',
    prepMinutes: 10,
    cookMinutes: 0,
    serves: 2,
    ingredients: `
      1 tin of tinned tuna
      240 g white beans
      100 g mixed salad
      2 tomatoes
      1 onion
      2 tbsp olive oil
      2 wedges of lemon`,
    steps: `
      Slice the onion thinly, and cover it with the lemon juice for five minutes.
      Mix in the beans, the chopped tomatoes and the oil.
      Serve on the salad leaves, with the tuna on top.`,
  },
  {
    name: 'Chicken burrito bowl',
    about: 'All that is good in a burrito, with twice the vegetables.',
    cook: 'Ben',
    meals: ['LUNCH', 'DINNER'],
    picture: 'pre-defined-meals/chicken-burrito-bowl.jpeg',
    prepMinutes: 15,
    cookMinutes: 15,
    serves: 2,
    ingredients: `
      240 g chicken breast
      300 g cooked brown rice
      120 g black beans
      80 g sweetcorn
      140 g avocado
      2 tomatoes
      1 tbsp olive oil
      2 wedges of lime`,
    steps: `
      Fry the chicken in the oil for six minutes on each side, then slice it.
      Warm the rice with the beans and the sweetcorn.
      Share everything between two bowls, and add the chopped tomatoes, the avocado and the lime.`,
  },
  {
    name: 'Falafel and hummus wrap',
    about: 'Soft flatbread round something crisp, something creamy and something pickled.',
    cook: 'Noor',
    meals: ['LUNCH'],
    picture: 'food/wrap.webp',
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
      Warm the falafel in the oven, and the flatbreads for the last minute.
      Spread the hummus on the bread.
      Add the salad vegetables, the sauerkraut and the falafel, and roll it up.`,
  },
  {
    name: 'Roast carrot and ginger soup',
    about: 'Roasting brings out how sweet carrots are.',
    cook: 'Ida',
    meals: ['LUNCH'],
    picture: 'food/carrot.webp',
    prepMinutes: 10,
    cookMinutes: 40,
    serves: 4,
    ingredients: `
      8 carrots
      2 onions
      2 tbsp olive oil
      4 tsp ginger
      240 g white beans
      4 tbsp pumpkin seeds`,
    steps: `
      Toss the carrots and onions in the oil, and roast them at 200 °C for half an hour.
      Blend them with the ginger, the beans and a litre of hot water.
      Warm the soup through, and scatter the seeds over it.`,
  },
  {
    name: 'Quinoa salad with pomegranate',
    about: 'Colourful enough for guests, simple enough for a Tuesday.',
    cook: 'Mara',
    meals: ['LUNCH', 'SIDES_APPETIZERS'],
    picture: 'food/quinoa.webp',
    prepMinutes: 15,
    cookMinutes: 15,
    serves: 4,
    ingredients: `
      600 g cooked quinoa
      100 g pomegranate seeds
      160 g cucumber
      60 g almonds
      240 g chickpeas
      3 tbsp olive oil
      3 wedges of lemon
      6 tbsp fresh herbs`,
    steps: `
      Let the quinoa cool.
      Toast the almonds in a dry pan, and chop them.
      Mix everything, and give it ten minutes before you serve it.`,
  },
  {
    name: 'Turkey and avocado sandwich',
    about: 'A sandwich with some life in it, thanks to a spoonful of kimchi.',
    cook: 'Ben',
    meals: ['LUNCH'],
    picture: 'pre-defined-meals/turkey-sandwich.jpeg',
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
      Add the lettuce, the turkey, the sliced tomato and the kimchi.
      Close the sandwich, press it gently, and cut it in half.`,
  },
  {
    name: 'Salmon with potatoes and green beans',
    about: 'One tray, one timer, one good dinner.',
    cook: 'Theo',
    meals: ['DINNER'],
    picture: 'food/salmon.webp',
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
      Add the beans and the salmon, and drizzle them with the rest of the oil.
      Roast for another twelve minutes, and serve with the lemon and the herbs.`,
  },
  {
    name: 'Tofu stir-fry with brown rice',
    about: 'A hot pan, five vegetables and a sauce that clings.',
    cook: 'Ida',
    meals: ['DINNER'],
    picture: 'pre-defined-meals/stir-fry.jpeg',
    prepMinutes: 15,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      250 g tofu
      360 g cooked brown rice
      160 g broccoli
      1 pepper
      1 carrot
      80 g edamame
      2 tbsp soy sauce
      1 tbsp olive oil
      2 tsp ginger
      2 garlic cloves`,
    steps: `
      Cut the tofu into cubes, and fry them in the oil until they are golden. Take them out.
      Fry the vegetables over a high heat for four minutes.
      Add the ginger, the garlic, the soy sauce and the tofu, and toss for a minute.
      Serve on the rice.`,
  },
  {
    name: 'Wholewheat pasta with aubergine',
    about: 'Aubergine turns silky when you give it time.',
    cook: 'Mara',
    meals: ['DINNER'],
    picture: 'food/pasta.webp',
    prepMinutes: 10,
    cookMinutes: 30,
    serves: 2,
    ingredients: `
      360 g cooked wholewheat pasta
      240 g aubergine
      4 tomatoes
      1 onion
      3 garlic cloves
      3 tbsp olive oil
      60 g mozzarella
      3 tbsp fresh herbs`,
    steps: `
      Fry the cubed aubergine in the oil for ten minutes, until it is soft.
      Add the chopped onion and garlic, then the tomatoes, and simmer for fifteen minutes.
      Toss with the pasta, and top it with the torn mozzarella and the herbs.`,
  },
  {
    name: 'Three-bean chilli',
    about: 'Makes a big pot, costs little and freezes well.',
    cook: 'Ben',
    meals: ['DINNER', 'LUNCH'],
    picture: 'food/chilli-con-carne.webp',
    prepMinutes: 15,
    cookMinutes: 40,
    serves: 6,
    ingredients: `
      240 g kidney beans
      240 g black beans
      240 g white beans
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
      Add the beans and the sweetcorn, and cook for another quarter of an hour.
      Stir in the chocolate, and taste for salt.`,
    note: 'Start with half the chilli if you cook for children.',
  },
  {
    name: 'Chicken and spinach curry',
    about: 'Mild, creamy and on the table in half an hour.',
    cook: 'Noor',
    meals: ['DINNER'],
    picture: 'food/curry.webp',
    prepMinutes: 10,
    cookMinutes: 20,
    serves: 4,
    ingredients: `
      500 g chicken breast
      300 g spinach
      240 g chickpeas
      4 tomatoes
      2 onions
      4 garlic cloves
      4 tsp ginger
      2 tbsp olive oil
      150 g natural yoghurt
      600 g cooked brown rice`,
    steps: `
      Brown the chicken pieces in the oil, and take them out.
      Soften the onions in the same pan, add the garlic and the ginger, then the chopped tomatoes.
      Return the chicken with the chickpeas, and simmer for ten minutes.
      Stir in the spinach and, off the heat, the yoghurt. Serve with the rice.`,
  },
  {
    name: 'Peppers stuffed with rice and beans',
    about: 'They look like more work than they are.',
    cook: 'Ida',
    meals: ['DINNER'],
    picture: 'food/pepper.webp',
    prepMinutes: 15,
    cookMinutes: 35,
    serves: 2,
    ingredients: `
      4 peppers
      250 g cooked brown rice
      120 g black beans
      2 tomatoes
      60 g feta
      1 onion
      1 tbsp olive oil`,
    steps: `
      Halve the peppers, and roast them at 200 °C for fifteen minutes.
      Fry the chopped onion and tomatoes in the oil, then stir in the rice and the beans.
      Fill the peppers, crumble the feta over them, and bake for another quarter of an hour.`,
  },
  {
    name: 'Ginger prawn noodles',
    about: 'Faster than ordering in, and fresher too.',
    cook: 'Ben',
    meals: ['DINNER'],
    picture: 'food/noodles.webp',
    prepMinutes: 10,
    cookMinutes: 10,
    serves: 2,
    ingredients: `
      200 g prawns
      300 g cooked egg noodles
      160 g broccoli
      1 pepper
      3 tsp ginger
      2 garlic cloves
      2 tbsp soy sauce
      1 tbsp olive oil
      30 g cashews`,
    steps: `
      Fry the broccoli and the sliced pepper in the oil for four minutes.
      Add the prawns, the ginger and the garlic, and fry until the prawns are pink.
      Toss with the noodles and the soy sauce, and top it with the cashews.`,
  },
  {
    name: 'White fish on green lentils',
    about: 'Tender fish, earthy lentils and a spoonful of yoghurt.',
    cook: 'Theo',
    meals: ['DINNER'],
    picture: 'food/fish.webp',
    prepMinutes: 10,
    cookMinutes: 20,
    serves: 2,
    ingredients: `
      2 white fish fillets
      300 g cooked green lentils
      2 carrots
      1 onion
      80 g spinach
      2 tbsp olive oil
      60 g natural yoghurt
      2 wedges of lemon`,
    steps: `
      Soften the finely chopped carrots and onion in half the oil.
      Add the lentils and the spinach, and warm them through.
      Fry the fish in the rest of the oil for three minutes on each side.
      Serve it on the lentils, with the yoghurt and the lemon.`,
  },
  {
    name: 'Sweet potato and black bean tacos',
    about: 'Everybody builds their own, which is half the fun.',
    cook: 'Noor',
    meals: ['DINNER'],
    picture: 'food/taco.webp',
    prepMinutes: 15,
    cookMinutes: 25,
    serves: 2,
    ingredients: `
      300 g sweet potatoes
      240 g black beans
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
      Fill the bread with everything, and finish with the avocado and the herbs.`,
  },
  {
    name: 'Mushroom and walnut spaghetti',
    about: 'Rich and savoury, without any meat.',
    cook: 'Mara',
    meals: ['DINNER'],
    picture: 'food/spaghetti.webp',
    prepMinutes: 10,
    cookMinutes: 25,
    serves: 4,
    ingredients: `
      720 g cooked wholewheat pasta
      400 g mushrooms
      100 g walnuts
      200 g cooked green lentils
      6 tomatoes
      2 onions
      4 garlic cloves
      3 tbsp olive oil`,
    steps: `
      Chop the mushrooms and the walnuts finely.
      Fry the onions in the oil, add the mushrooms, and let them brown for ten minutes.
      Add the garlic, the walnuts, the lentils and the tomatoes, and simmer for ten minutes.
      Serve on the pasta.`,
  },
  {
    name: 'Cauliflower and chickpea curry',
    about: 'Golden, gently spiced and good for the whole week.',
    cook: 'Ida',
    meals: ['DINNER', 'LUNCH'],
    picture: 'food/cauliflower.webp',
    prepMinutes: 10,
    cookMinutes: 30,
    serves: 4,
    ingredients: `
      500 g cauliflower
      240 g chickpeas
      4 tomatoes
      2 onions
      3 garlic cloves
      3 tsp ginger
      1 chilli
      2 tbsp olive oil
      60 g cashews
      600 g cooked brown rice`,
    steps: `
      Blend the cashews with a cup of hot water.
      Soften the onions in the oil, then add the garlic, the ginger and the chilli.
      Add the tomatoes and the cauliflower, and simmer for fifteen minutes.
      Stir in the chickpeas and the cashew cream, and serve with the rice.`,
  },
  {
    name: 'Beef and root vegetable stew',
    about: 'For a Sunday, when the oven may take its time.',
    cook: 'Theo',
    meals: ['DINNER'],
    picture: 'food/stew.webp',
    prepMinutes: 20,
    cookMinutes: 120,
    serves: 6,
    ingredients: `
      600 g beef steak
      6 carrots
      500 g potatoes
      3 onions
      240 g white beans
      200 g mushrooms
      4 garlic cloves
      2 tbsp olive oil
      4 tbsp fresh herbs`,
    steps: `
      Cut the beef into cubes, and brown them in the oil in an ovenproof pot.
      Add the vegetables and enough water to cover them.
      Put on the lid, and cook at 160 °C for an hour and a half.
      Stir in the beans and the herbs, and cook for another half hour.`,
  },
  {
    name: 'Roast chicken with kale and roots',
    about: 'Crisp skin, sweet roots and greens that catch the juices.',
    cook: 'Ben',
    meals: ['DINNER'],
    picture: 'food/chicken.webp',
    prepMinutes: 15,
    cookMinutes: 60,
    serves: 4,
    ingredients: `
      4 roast chicken legs
      4 carrots
      240 g beetroot
      300 g sweet potatoes
      200 g kale
      3 tbsp olive oil
      4 wedges of lemon`,
    steps: `
      Cut the roots into chunks, toss them in half the oil, and spread them on a tray.
      Lay the chicken on top, and roast at 200 °C for fifty minutes.
      Rub the kale with the rest of the oil, and roast it for the last five minutes.
      Squeeze the lemon over everything.`,
  },
  {
    name: 'Date and nut bites',
    about: 'Sweet, chewy and made without an oven.',
    cook: 'Ida',
    meals: ['SNACKS', 'DESSERTS'],
    picture: 'food/dates.webp',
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
      Blend everything to a sticky dough.
      Roll it into sixteen balls, and chill them for half an hour.`,
  },
  {
    name: 'Crisp roasted chickpeas',
    about: 'For the hour when only crisps will do.',
    cook: 'Noor',
    meals: ['SNACKS'],
    picture: 'food/chickpeas.webp',
    prepMinutes: 5,
    cookMinutes: 30,
    serves: 4,
    ingredients: `
      480 g chickpeas
      2 tbsp olive oil
      1 pinch of salt`,
    steps: `
      Dry the chickpeas well with a towel.
      Toss them in the oil and the salt, and spread them on a tray.
      Roast at 200 °C for half an hour, and shake the tray twice.`,
  },
  {
    name: 'Hummus with crunchy vegetables',
    about: 'A plate to share, or to keep by your desk.',
    cook: 'Mara',
    meals: ['SNACKS', 'SIDES_APPETIZERS'],
    picture: 'food/hummus.webp',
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
    name: 'Baked apples with hazelnuts',
    about: 'Your kitchen will smell of autumn.',
    cook: 'Theo',
    meals: ['DESSERTS'],
    picture: 'food/apple.webp',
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
      Mix the chopped nuts, the raisins, the oats and the oil, and fill the apples with it.
      Bake them at 180 °C for half an hour, and serve with the yoghurt.`,
  },
  {
    name: 'Dark chocolate avocado mousse',
    about: 'Nobody will guess what makes it so smooth.',
    cook: 'Ida',
    meals: ['DESSERTS'],
    picture: 'food/chocolate.webp',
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
      Blend it with the avocado and the maple syrup until it is silky.
      Chill for an hour, and serve with the raspberries.`,
  },
  {
    name: 'Red cabbage slaw',
    about: 'Crunch and colour for anything from tacos to roast chicken.',
    cook: 'Ben',
    meals: ['SIDES_APPETIZERS'],
    picture: 'food/red-cabbage.webp',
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
      Shred the cabbage, the carrots and the apple.
      Mix the yoghurt with the lemon juice, and toss everything together.
      Scatter the seeds over it.`,
  },
  {
    name: 'Green beans with almonds',
    about: 'A side that disappears before the main course does.',
    cook: 'Mara',
    meals: ['SIDES_APPETIZERS'],
    picture: 'food/green-beans.webp',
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
      Toast the chopped almonds and the garlic in the oil.
      Toss in the beans, and finish with the lemon.`,
  },
  {
    name: 'Frozen mango yoghurt',
    about: 'As good as ice cream on a hot day, and ready in a minute.',
    cook: 'Noor',
    meals: ['DESSERTS', 'SNACKS'],
    picture: 'food/mango.webp',
    prepMinutes: 5,
    cookMinutes: 0,
    serves: 4,
    ingredients: `
      400 g mango
      300 g natural yoghurt
      2 wedges of lime`,
    steps: `
      Cut the mango into cubes, and freeze them overnight.
      Blend them with the yoghurt and the lime juice, and serve at once.`,
  },
];
