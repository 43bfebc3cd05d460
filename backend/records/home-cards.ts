import type { Context } from 'hono';

import { programs, userPrograms } from '../data/programs.ts';
import type { CatalogueRecipe } from '../data/recipes.ts';
import type { MembersOnly } from '../request.ts';
import { programStatus } from '../rules/program-progress.ts';
import { findRecipes, type RecipeWishes } from '../rules/recipe-search.ts';
import { pictureAddress } from './picture.ts';

export interface HomeCard {
  name: string;
  payload?: object;
}

const FOUNDATIONS = 'kiv_foundations';

/** The programme that the member is in, or invited to. Who has finished the foundations is offered the next one. */
export function programCards(c: Context<MembersOnly>): HomeCard[] {
  const own = userPrograms(c.var.database).all({ username: c.var.member.id });
  const cards = programs.flatMap((program): HomeCard[] => {
    const userProgram = own.find(({ programId }) => programId === program.id);
    const isFoundations = program.internalId === FOUNDATIONS;
    const status = userProgram && programStatus(program, userProgram);
    if (status === 'IN_PROGRESS' || status === 'COMPLETED') {
      const name = isFoundations ? 'KIV_FOUNDATIONS_PROGRAM_STARTED' : 'GUT_HEALTH_PROGRAM_STARTED';
      return [{ name, payload: { userProgramId: userProgram?.id } }];
    }
    if (status !== 'NOT_STARTED' || !isFoundations) return [];
    const { id: programId, internalId: programInternalId, version: programVersion } = program;
    const payload = { programId, programInternalId, programVersion };
    return [{ name: 'KIV_FOUNDATIONS_PROGRAM_NOT_STARTED', payload }];
  });
  const next = programs.find(({ internalId }) => internalId !== FOUNDATIONS);
  const hasFinished = own.some((one) => {
    const program = programs.find(({ id }) => id === one.programId);
    return program?.internalId === FOUNDATIONS && programStatus(program, one) === 'COMPLETED';
  });
  return hasFinished && next
    ? [...cards, { name: 'GUT_HEALTH_PROGRAM_NOT_STARTED_V2', payload: { programId: next.id } }]
    : cards;
}

const ON_THE_RAIL = 5;

const RECIPE_RAILS: Record<string, RecipeWishes> = {
  HIGH_FIBER_RECIPES: { nutrition: ['HIGH_FIBRE'], meals: ['DINNER'] },
  BREAKFAST_RECIPES: { meals: ['BREAKFAST'] },
  HIGH_PROTEIN_RECIPES: { nutrition: ['HIGH_PROTEIN'], meals: ['LUNCH'] },
};

const referenceTo = (c: Context, { id, name, picture }: CatalogueRecipe) => ({
  id,
  full_name: name,
  photo_url: pictureAddress(c, picture),
});

export const recipeCards = (c: Context): HomeCard[] => [
  ...Object.entries(RECIPE_RAILS).map(([name, wishes]) => {
    const recipes = findRecipes(wishes).map((recipe) => referenceTo(c, recipe));
    const payload = { recipes: recipes.slice(0, ON_THE_RAIL), extra_recipes: recipes.slice(ON_THE_RAIL) };
    return { name, payload };
  }),
  {
    name: 'RECIPE_VIDEOS',
    payload: {
      recipes: findRecipes({ mostMinutes: 10 })
        .slice(0, ON_THE_RAIL)
        .map((recipe) => ({
          ...referenceTo(c, recipe),
          streaming_url: new URL('/cms/assets/10000/films/story.mp4', c.req.url).href,
        })),
    },
  },
];
