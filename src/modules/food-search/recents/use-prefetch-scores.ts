import { useEffect, useRef } from 'react';

import { usePrefetch } from '~/services/monolith/food-scores';
import { selectShouldShowFoodScores } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

const ONE_DAY_S = 86_400;
const PAUSE_MS = 20;

/**
 * Loads the scores of the foods, one shortly after another. Does nothing for members who don't see scores.
 */
export function usePrefetchScores(foods: readonly { id: string }[]) {
  const areScoresShown = useAppSelector(selectShouldShowFoodScores);
  const prefetchScore = usePrefetch('scoreFoodById', { ifOlderThan: ONE_DAY_S });
  const asked = useRef(new Set<string>());
  useEffect(() => {
    if (!areScoresShown) return;
    const missing = foods.filter(({ id }) => !asked.current.has(id));
    missing.forEach(({ id }, index) => {
      asked.current.add(id);
      setTimeout(() => prefetchScore({ food_id: id }), index * PAUSE_MS);
    });
  }, [foods, areScoresShown, prefetchScore]);
}
