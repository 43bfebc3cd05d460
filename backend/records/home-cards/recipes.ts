import { todayOf } from '../../data/member-days.ts';
import { recipeFilms } from '../../data/recipe-films.ts';
import { findRecipe, type CatalogueRecipe } from '../../data/recipes.ts';
import { gutFoodsOf } from '../../rules/gut-results.ts';
import { measure } from '../../rules/laboratory.ts';
import { findRecipes, type RecipeWishes } from '../../rules/recipe-search.ts';
import { pictureAddress } from '../picture.ts';
import type { CardContent, CardContext } from './index.ts';

const ON_THE_RAIL = 5;

const referenceTo = (c: CardContext, { id, name, picture }: CatalogueRecipe) => ({
  id,
  full_name: name,
  photo_url: pictureAddress(c, picture),
});

/** Each rail has an order of its own, so that no two begin alike. */
function railOf(c: CardContext, theme: string, recipes: readonly CatalogueRecipe[]): CardContent {
  const references = recipes
    .toSorted((one, other) => measure(theme + one.id) - measure(theme + other.id))
    .map((recipe) => referenceTo(c, recipe));
  return {
    payload: { recipes: references.slice(0, ON_THE_RAIL), extra_recipes: references.slice(ON_THE_RAIL) },
  };
}

const themes = {
  breakfast: () => findRecipes({ meals: ['BREAKFAST'] }),
  fibre: () => findRecipes({ nutrition: ['HIGH_FIBRE'], meals: ['DINNER'] }),
  protein: () => findRecipes({ nutrition: ['HIGH_PROTEIN'], meals: ['LUNCH'] }),
  gutBoosters({ var: { member } }) {
    const boosters = new Set(gutFoodsOf(member.id).boosters.map(({ id }) => id));
    return findRecipes({}).filter(({ ingredients }) => ingredients.some(({ food }) => boosters.has(food.id)));
  },
} satisfies Record<string, (c: CardContext) => CatalogueRecipe[]>;

export const recipesCard = (theme: keyof typeof themes) => (c: CardContext) =>
  railOf(c, theme, themes[theme](c));

/** What a member could use, and the recipes that help with it. */
const needs: Readonly<Record<string, RecipeWishes>> = {
  FIBRE: { nutrition: ['HIGH_FIBRE'] },
  LOWER_QUALITY_FAT: { diet: 'pescatarian', meals: ['LUNCH', 'DINNER'] },
  UPF: { isPlantPowered: true },
  KIV_SCORE: { diet: 'vegan' },
};

/** Another need each day. */
export function personalisedRecipesCard(c: CardContext, wanted?: string): CardContent {
  const names = Object.keys(needs);
  const variant = wanted ?? names[Number(todayOf(c.var).slice(-2)) % names.length]!;
  return { variant, ...railOf(c, variant, findRecipes(needs[variant] ?? {})) };
}

export const recipeVideosCard = (c: CardContext): CardContent => ({
  payload: {
    recipes: Object.keys(recipeFilms)
      .flatMap((id) => findRecipe(id) ?? [])
      .map((recipe) => ({
        ...referenceTo(c, recipe),
        streaming_url: new URL(`/cms/assets/10000/films/recipe-${recipe.id}.mp4`, c.req.url).href,
      })),
  },
});
