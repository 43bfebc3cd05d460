import { addTexts } from '../tables';

const createRecipes = {
  'create-recipes': { 'search-header': { title: 'Search foods for recipe' } },
} as const;

addTexts(createRecipes);

type Texts = typeof createRecipes;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
