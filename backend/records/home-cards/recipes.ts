import type { CompanionRecipe } from '~/services/companion-tab/payload';

import { dietPreferences } from '../../kept/diet-preferences.ts';
import { ownGutFoods } from '../../kept/gut-foods.ts';
import { todayOf } from '../../kept/member-days.ts';
import { ownTestingCycles } from '../../kept/testing-cycles.ts';
import type { CatalogueRecipe } from '../../rules/recipes/catalogue-recipes.ts';
import { findRecipes, fitsDiet, portionOf, type RecipeWishes } from '../../rules/recipes/recipe-search.ts';
import { gradeDish } from '../../rules/scores/diet-measures.ts';
import { scoreTogether } from '../../rules/scores/meal-score.ts';
import { measure } from '../../rules/test-programme/laboratory.ts';
import { recipeFilms } from '../../tables/recipe-films.ts';
import { pictureAddress } from '../picture.ts';
import type { CardContent, CardContext } from './index.ts';

const ON_THE_RAIL = 5;

const referenceTo = (c: CardContext, { id, name, picture }: CatalogueRecipe): CompanionRecipe => ({
  id,
  full_name: name,
  photo_url: pictureAddress(c, picture),
});

/** Shuffles the recipes, differently for each theme and each day. */
function railOf(c: CardContext, theme: string, recipes: readonly CatalogueRecipe[]): CardContent {
  const order = theme + todayOf(c.var);
  const references = recipes
    .toSorted((one, other) => measure(order + one.id) - measure(order + other.id))
    .map((recipe) => referenceTo(c, recipe));
  return {
    payload: { recipes: references.slice(0, ON_THE_RAIL), extra_recipes: references.slice(ON_THE_RAIL) },
  };
}

/** Returns the recipes that fulfil the wishes and fit the member's diet. */
function findOwn({ var: { database, member } }: CardContext, wishes: RecipeWishes): CatalogueRecipe[] {
  const diet = dietPreferences(database).get(member.id)?.diet;
  return findRecipes(wishes).filter((recipe) => fitsDiet(recipe, diet));
}

const themes = {
  breakfast: (c) => findOwn(c, { meals: ['BREAKFAST'] }),
  fibre: (c) => findOwn(c, { nutrition: ['HIGH_FIBRE'], meals: ['DINNER'] }),
  protein: (c) => findOwn(c, { nutrition: ['HIGH_PROTEIN'], meals: ['LUNCH'] }),
  gutBoosters(c) {
    const boosters = new Set(ownGutFoods(c.var).boosters);
    return findOwn(c, {}).filter((recipe) => portionOf(recipe).some(({ food }) => boosters.has(food)));
  },
} satisfies Record<string, (c: CardContext) => CatalogueRecipe[]>;

export const recipesCard = (theme: keyof typeof themes) => (c: CardContext) =>
  railOf(c, theme, themes[theme](c));

const GOOD_SCORE = 75;

/**
 * Functions that find the recipes for each variant of the card. They must fulfil what the variant's title
 * promises.
 */
const needs: Readonly<Record<string, (c: CardContext) => CatalogueRecipe[]>> = {
  FIBRE: (c) => findOwn(c, { nutrition: ['HIGH_FIBRE'] }),
  LOWER_QUALITY_FAT: (c) =>
    findOwn(c, { diet: 'pescatarian', meals: ['LUNCH', 'DINNER'] }).filter(
      (recipe) => gradeDish('LOWER_QUALITY_FAT', portionOf(recipe)) === 'EXCELLENT',
    ),
  UPF: (c) =>
    findOwn(c, { isPlantPowered: true }).filter(
      (recipe) => gradeDish('UPF', portionOf(recipe)) === 'EXCELLENT',
    ),
  KIV_SCORE: (c) =>
    findOwn(c, { diet: 'vegan' }).filter(
      (recipe) => (scoreTogether(portionOf(recipe), c.var.body) ?? 0) >= GOOD_SCORE,
    ),
};

/**
 * Returns the card with recipes for one of the `needs`. Without `wanted`, the date decides which one. Leaves
 * out `FIBRE` before the gut results, because the home tab then has a separate card for fibre.
 */
export function personalisedRecipesCard(c: CardContext, wanted?: string): CardContent {
  const hasGutResults = ownTestingCycles(c.var).some(({ gutResultsDay }) => gutResultsDay);
  const names = Object.keys(needs).filter((name) => hasGutResults || name !== 'FIBRE');
  const variant = wanted ?? names[Number(todayOf(c.var).slice(-2)) % names.length]!;
  return { variant, ...railOf(c, variant, needs[variant]?.(c) ?? []) };
}

export const recipeVideosCard = (c: CardContext): CardContent => ({
  payload: {
    recipes: findOwn(c, {})
      .filter(({ id }) => id in recipeFilms)
      .map((recipe): CompanionRecipe => ({
        ...referenceTo(c, recipe),
        streaming_url: new URL(`/cms/assets/10000/films/recipe-${recipe.id}.mp4`, c.req.url).href,
      })),
  },
});
