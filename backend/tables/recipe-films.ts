/** The recipes that have a film, and the pictures that it shows: what goes in, and the dish at the end. */
export const recipeFilms: Readonly<Record<string, { foods: string[]; dish: string }>> = {
  'overnight-oats-with-berries': { foods: ['oats', 'kefir', 'chia-seeds', 'blueberries'], dish: 'oatmeal' },
  'avocado-toast-with-egg': { foods: ['bread', 'avocado', 'spinach', 'egg'], dish: 'avocado-toast' },
  'yoghurt-bowl-with-seeds': {
    foods: ['yoghurt', 'strawberries', 'blueberries', 'pumpkin-seeds'],
    dish: 'yoghurt-with-berries',
  },
  'turkey-and-avocado-sandwich': {
    foods: ['bread', 'avocado', 'turkey', 'tomato'],
    dish: 'turkey-sandwich',
  },
  'tofu-stir-fry-with-brown-rice': { foods: ['tofu', 'broccoli', 'pepper', 'soy-sauce'], dish: 'stir-fry' },
};
