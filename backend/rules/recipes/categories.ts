import type { Food } from '../../tables/foods.ts';
import type { CatalogueRecipe } from './catalogue-recipes.ts';

/** A category that members can browse. The app shows the categories in the order of the lists below. */
interface Category<Item> {
  name: string;
  holds: (item: Item) => boolean;
}

const ofKind =
  (...kinds: Food['kind'][]) =>
  ({ kind }: Food) =>
    kinds.includes(kind);
const ofParent =
  (...parents: string[]) =>
  ({ parent }: Food) =>
    parents.includes(parent);

const RICH_IN_PROTEIN = 15;

export const foodCategories: Readonly<Record<string, Category<Food>>> = {
  // The foods in these two categories depend on the member's gut results, so no food always belongs to them.
  gut_boosters: { name: 'Gut boosters', holds: () => false },
  gut_suppressors: { name: 'Gut suppressors', holds: () => false },
  vegetables: { name: 'Vegetables', holds: ofKind('vegetable') },
  fruits_and_dried_fruits: { name: 'Fruit & dried fruit', holds: ofKind('fruit') },
  proteins: { name: 'Proteins', holds: ({ nutrients }) => (nutrients?.protein ?? 0) >= RICH_IN_PROTEIN },
  beans_and_legumes: { name: 'Beans & legumes', holds: ofKind('pulse') },
  nuts_and_seeds: { name: 'Nuts & seeds', holds: ofKind('nut') },
  fish_and_seafood: { name: 'Fish & seafood', holds: ofKind('fish') },
  meat_and_poultry: { name: 'Meat & poultry', holds: ofKind('poultry', 'red meat', 'processed meat') },
  eggs_and_dairy: { name: 'Eggs & dairy', holds: ofKind('egg', 'dairy') },
  breads_and_flours: { name: 'Breads & flours', holds: ofParent('Bread', 'Pastries', 'Crackers', 'Flour') },
  pasta_and_grains: {
    name: 'Pasta & grains',
    holds: ofParent(
      'Rice and grains',
      'Breakfast cereals',
      'Gluten-free oats',
      'Wheat cereals',
      'Pasta and noodles',
    ),
  },
  snacks: { name: 'Snacks', holds: ofKind('snack', 'sweet', 'dark chocolate') },
  beverages: {
    name: 'Beverages',
    holds: ofKind('water', 'coffee and tea', 'drink', 'diet drink', 'alcohol'),
  },
  sauces_and_condiments: {
    name: 'Sauces & condiments',
    holds: ofKind('sauce', 'herb', 'salt', 'sweetener'),
  },
  oils: { name: 'Oils', holds: ofParent('Fats and oils') },
};

const ofMeal =
  (meal: CatalogueRecipe['meals'][number]) =>
  ({ meals }: CatalogueRecipe) =>
    meals.includes(meal);

export const recipeCategories: Readonly<Record<string, Category<CatalogueRecipe>>> = {
  breakfast: { name: 'Breakfast', holds: ofMeal('BREAKFAST') },
  lunch: { name: 'Lunch', holds: ofMeal('LUNCH') },
  dinner: { name: 'Dinner', holds: ofMeal('DINNER') },
  snacks: { name: 'Snacks', holds: ofMeal('SNACKS') },
  'sides-appetizers': { name: 'Sides & appetisers', holds: ofMeal('SIDES_APPETIZERS') },
  desserts: { name: 'Desserts', holds: ofMeal('DESSERTS') },
  'all-meals': { name: 'All meals', holds: () => true },
};
