import { createContext, use, useMemo, useState, type PropsWithChildren } from 'react';

import { eatenServingsOf } from '~/domain/meal/eaten-servings';
import type { ServerRecipe } from '~/services/recipe-controller/types';

const CookedForContext = createContext({ people: 1, cookFor: (_people: number) => {} });

/** For how many people the member cooks the recipe, and how they say so. */
export const useCookedFor = () => use(CookedForContext);

/** As many as the recipe was written for, until the member chooses. */
export function CookedForProvider({ recipe, children }: PropsWithChildren<{ recipe: ServerRecipe }>) {
  const serves = recipe.number_of_servings || 1;
  // What was chosen for a recipe of one portion, as which a card begins, says nothing about the whole one.
  const of = `${recipe.id} ${serves}`;
  const [chosen, setChosen] = useState({ of, people: serves });
  const people = chosen.of === of ? chosen.people : serves;
  const value = useMemo(
    () => ({ people, cookFor: (wanted: number) => setChosen({ of, people: wanted }) }),
    [people, of],
  );
  return <CookedForContext value={value}>{children}</CookedForContext>;
}

/** The recipe as the member has cooked it: half of a pot for two is one portion, whatever number it was written for. */
export function useCookedRecipe(recipe: ServerRecipe): ServerRecipe {
  const { people } = useCookedFor();
  const { servings, number_of_servings: serves } = recipe;
  if (!servings || people === (serves || 1)) return recipe;
  return {
    ...recipe,
    number_of_servings: people,
    servings: eatenServingsOf({ id: recipe.id, servings, serves, serves_eaten: people }),
  };
}
