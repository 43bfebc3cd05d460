import type { ReactNode } from 'react';

import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import { useTests } from '~/shared/test-programme/use-test-config';
import { selectShouldShowFoodScores, useProfile } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/**
 * Whoever has results may be in a retest. Until that is known, they would get the instructions of their first test, and
 * record for it.
 */
export function OnceTestsAreKnown({ children }: { children: ReactNode }) {
  const tests = useTests();
  const hasResults = useAppSelector(selectShouldShowFoodScores);
  // On a new phone the results may be late; the profile knows at once that there are some.
  const willHaveResults = Boolean(useProfile()?.results_shipped_at);
  if (!hasResults && !willHaveResults) return children;
  return <LoadedScreen query={tests}>{() => children}</LoadedScreen>;
}
