import { createContext, use, useMemo, useState, type PropsWithChildren } from 'react';

import { eatenServingsOf } from '~/domain/meal/eaten-servings';
import type { ServerRecipe } from '~/services/recipe-controller/types';

const CookedForContext = createContext({
  people: 1,
  cookFor: (_people: number) => {},
  /**
   * Whether the ingredients are shown as the author wrote them. These lines are for the author's number of
   * people.
   */
  isAsWritten: true,
  readAsWritten: (_isAsWritten: boolean) => {},
});

/** Returns for how many people the member cooks the recipe, and functions to change this. */
export const useCookedFor = () => use(CookedForContext);

/** Stores for how many people the member cooks. Starts with the number in the recipe. */
export function CookedForProvider({ recipe, children }: PropsWithChildren<{ recipe: ServerRecipe }>) {
  const serves = recipe.number_of_servings || 1;
  // Until the whole recipe has loaded, its number of servings may be missing and count as 1. A choice from
  // that time no longer applies afterwards.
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

/** Returns the recipe for the number of people that the member cooked for, with the amounts for them. */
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
