import { findFood, type Food } from '../data/foods.ts';
import type { MealCategory } from '../data/recipe-table.ts';
import { recipes, type CatalogueRecipe } from '../data/recipes.ts';
import { eatenFoodsOf, totalOf, type EatenFood } from './eaten-foods.ts';
import { wordsOf } from './food-search.ts';
import { plantsIn } from './meal-score.ts';

const MEAT = ['poultry', 'red meat', 'processed meat'];
const FROM_ANIMALS = ['dairy', 'egg', 'dish', 'sweet'];
const HIDDEN_ANIMAL_FOODS = ['butter', 'honey', 'mayonnaise', 'caesar-dressing'];

const isMeatless = ({ kind }: Food) => !MEAT.includes(kind);
const isVegetarian = (food: Food) => isMeatless(food) && food.kind !== 'fish';
const isVegan = (food: Food) =>
  isVegetarian(food) && !FROM_ANIMALS.includes(food.kind) && !HIDDEN_ANIMAL_FOODS.includes(food.id);

/** Whether a food belongs to the diet; any other name is no restriction. */
const DIETS = new Map([
  ['pescatarian', isMeatless],
  ['vegetarian', isVegetarian],
  ['vegan', isVegan],
]);

const MUCH_FIBRE = 8;
const MUCH_PROTEIN = 20;
const MANY_PLANTS = 6;

export interface RecipeWishes {
  term?: string | null;
  diet?: string | null;
  meals?: readonly string[] | null;
  tags?: readonly string[] | null;
  nutrition?: readonly string[] | null;
  mostMinutes?: number | null;
  cook?: string | null;
  isPlantPowered?: boolean | null;
}

export const minutesOf = ({ prepMinutes, cookMinutes }: CatalogueRecipe): number => prepMinutes + cookMinutes;

/** What one person eats of it. */
export const portionOf = ({ serves, ingredients }: CatalogueRecipe): EatenFood[] =>
  eatenFoodsOf([{ serves, serves_eaten: 1, servings: ingredients }]);

const foodsOf = ({ ingredients }: CatalogueRecipe) =>
  ingredients.flatMap(({ food }) => findFood(food.id) ?? []);

/** Its meals, and the diets that it fits. */
export function tagsOf(recipe: CatalogueRecipe): string[] {
  const foods = foodsOf(recipe);
  const diets = [...DIETS].filter(([, isInDiet]) => foods.every(isInDiet)).map(([diet]) => diet);
  return [...recipe.meals.map((meal) => meal.toLowerCase()), ...diets];
}

/** The recipes of the catalogue that fulfil every wish, in its order. */
export function findRecipes(wishes: RecipeWishes): CatalogueRecipe[] {
  const typed = wordsOf(wishes.term ?? '');
  const isInDiet = DIETS.get(wishes.diet?.toLowerCase() ?? '');
  return recipes.filter((recipe) => {
    const foods = foodsOf(recipe);
    const words = wordsOf([recipe.name, ...foods.map(({ name }) => name)].join(' '));
    const portion = portionOf(recipe);
    const { fibre, protein } = totalOf(portion);
    const { meals = [], tags = [], nutrition = [], mostMinutes, cook, isPlantPowered } = wishes;
    return (
      typed.every((start) => words.some((word) => word.startsWith(start))) &&
      (!isInDiet || foods.every(isInDiet)) &&
      (!meals?.length || meals.some((meal) => recipe.meals.includes(meal as MealCategory))) &&
      (!tags?.length || tags.some((tag) => tagsOf(recipe).includes(tag.toLowerCase()))) &&
      (!nutrition?.includes('HIGH_FIBRE') || fibre >= MUCH_FIBRE) &&
      (!nutrition?.includes('HIGH_PROTEIN') || protein >= MUCH_PROTEIN) &&
      (!mostMinutes || minutesOf(recipe) <= mostMinutes) &&
      (!cook || recipe.cook === cook) &&
      (!isPlantPowered || plantsIn(portion).length >= MANY_PLANTS)
    );
  });
}
