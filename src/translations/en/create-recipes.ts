export const createRecipes = {
  'create-recipes': { 'search-header': { title: 'Search foods for recipe' } },
};
