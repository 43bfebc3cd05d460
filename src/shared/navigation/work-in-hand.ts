import { useEffect, useEffectEvent } from 'react';

import type { SearchFlow } from '~/shared/search-stack/search-stack-context';
import { navigationRef, useAppRoute, type AppRoutes } from '~/utils/navigation';

interface OpenRoute {
  key?: string;
  name: string;
  params?: object;
  /** Only set for a nested navigator that has been rendered. */
  state?: { routes: readonly OpenRoute[] };
}

/** Functions that return whether an open screen has unsaved work, by the screen's key. */
const unsaved = new Map<string, () => boolean>();

/**
 * Registers a screen that loses the member's input when it closes. `isUnsaved` returns whether there is any
 * now, so that other code can ask before it closes the screen.
 */
export function useUnsavedWork(isUnsaved: () => boolean) {
  const { key } = useAppRoute();
  const ask = useEffectEvent(isUnsaved);
  useEffect(() => {
    unsaved.set(key, () => ask());
    return () => void unsaved.delete(key);
  }, [key]);
}

const holdsUnsavedWork = ({ key = '', state }: OpenRoute): boolean =>
  Boolean(unsaved.get(key)?.() || state?.routes.some(holdsUnsavedWork));

/** Whether any open screen has unsaved work. */
export const isAnyWorkUnsaved = (): boolean =>
  navigationRef.getRootState()?.routes.some(holdsUnsavedWork) ?? false;

const flowsWithWork = new Set<SearchFlow | undefined>(['meal-logging', 'recipe-editing']);

/**
 * Whether the member is busy on this screen: with unsaved work, in the recipe editor, or with a search for a
 * meal or a recipe.
 */
export const holdsWork = (route: OpenRoute): boolean =>
  holdsUnsavedWork(route) ||
  Boolean(route.state?.routes.some(({ name }) => name === 'UpdatedCustomRecipeEdit')) ||
  (route.name === 'SearchStack' && flowsWithWork.has((route.params as AppRoutes['SearchStack'])?.flow));
