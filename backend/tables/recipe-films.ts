/** Ids of the recipes that have a film, with the names of the food pictures in it. */
export const recipeFilms: Readonly<Record<string, string[]>> = {
  'overnight-oats-with-berries': ['oats', 'kefir', 'chia-seeds', 'blueberries'],
  'avocado-toast-with-egg': ['bread', 'avocado', 'spinach', 'egg'],
  'yoghurt-bowl-with-seeds': ['yoghurt', 'strawberries', 'blueberries', 'pumpkin-seeds'],
  'turkey-and-avocado-sandwich': ['bread', 'avocado', 'turkey', 'tomato'],
  'tofu-stir-fry-with-brown-rice': ['tofu', 'broccoli', 'pepper', 'soy-sauce'],
};
