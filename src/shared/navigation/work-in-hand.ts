import { useEffect, useEffectEvent } from 'react';

import type { SearchFlow } from '~/shared/search-stack/search-stack-context';
import { useAppRoute, type AppRoutes } from '~/utils/navigation';

interface OpenRoute {
  key?: string;
  name: string;
  params?: object;
  /** Of a stack that has been drawn. */
  state?: { routes: readonly OpenRoute[] };
}

/** What says whether an open screen holds unsaved work now, by the screen's key. */
const unsaved = new Map<string, () => boolean>();

/** For a screen that loses what the member writes or puts together there when it closes: others ask before they close it. */
export function useUnsavedWork(isUnsaved: () => boolean) {
  const { key } = useAppRoute();
  const ask = useEffectEvent(isUnsaved);
  useEffect(() => {
    unsaved.set(key, () => ask());
    return () => void unsaved.delete(key);
  }, [key]);
}

export const holdsUnsavedWork = ({ key = '', state }: OpenRoute): boolean =>
  Boolean(unsaved.get(key)?.() || state?.routes.some(holdsUnsavedWork));

const flowsWithWork = new Set<SearchFlow | undefined>(['meal-logging', 'recipe-editing']);

/** Whether the member is in the middle of something there, be it only a search, or a recipe that is kept without its editor. */
export const holdsWork = (route: OpenRoute): boolean =>
  holdsUnsavedWork(route) ||
  Boolean(route.state?.routes.some(({ name }) => name === 'UpdatedCustomRecipeEdit')) ||
  (route.name === 'SearchStack' && flowsWithWork.has((route.params as AppRoutes['SearchStack'])?.flow));
