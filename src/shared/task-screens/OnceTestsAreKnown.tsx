import type { ReactNode } from 'react';

import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import { useTests } from '~/shared/test-programme/use-test-config';
import { selectShouldShowFoodScores, useProfile } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/**
 * Members with results may be in a retest. Waits until this is known. Otherwise, they would see the
 * instructions for their first test, and record the task for that test.
 */
export function OnceTestsAreKnown({ children }: { children: ReactNode }) {
  const tests = useTests();
  const hasResults = useAppSelector(selectShouldShowFoodScores);
  // On a new phone, the results may not have loaded yet, but the profile already says that there are some.
  const willHaveResults = Boolean(useProfile()?.results_shipped_at);
  if (!hasResults && !willHaveResults) return children;
  return <LoadedScreen query={tests}>{() => children}</LoadedScreen>;
}
