import { createContext, use, useMemo, useState, type PropsWithChildren } from 'react';

import { eatenServingsOf } from '~/domain/meal/eaten-servings';
import type { ServerRecipe } from '~/services/recipe-controller/types';

const CookedForContext = createContext({
  people: 1,
  cookFor: (_people: number) => {},
  /** Whether the cook's own lines are read, which hold for the cook's number of people. */
  isAsWritten: true,
  readAsWritten: (_isAsWritten: boolean) => {},
});

/** For how many people the member cooks the recipe, and how they say so. */
export const useCookedFor = () => use(CookedForContext);

/** As many as the recipe was written for, until the member chooses. */
export function CookedForProvider({ recipe, children }: PropsWithChildren<{ recipe: ServerRecipe }>) {
  const serves = recipe.number_of_servings || 1;
  // What was chosen for a recipe of one portion, as which a card begins, says nothing about the whole one.
  const of = `${recipe.id} ${serves}`;
  const [last, setChosen] = useState({ of, people: serves, isAsWritten: true });
  const chosen = last.of === of ? last : { of, people: serves, isAsWritten: true };
  const { people, isAsWritten } = chosen;
  const value = useMemo(
    () => ({
      people: isAsWritten ? serves : people,
      cookFor: (wanted: number) =>
        setChosen({ of, people: wanted, isAsWritten: isAsWritten && wanted === serves }),
      isAsWritten,
      readAsWritten: (wanted: boolean) => setChosen({ of, people, isAsWritten: wanted }),
    }),
    [of, serves, people, isAsWritten],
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
