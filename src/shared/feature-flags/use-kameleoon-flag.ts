import { useSyncExternalStore } from 'react';

import { kameleeonClient } from '~/platform/feature-flags';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

/** The member's variation of a flag; the default until the flags are known, and for a flag that isn't. */
export function useKameleoonFlag(flagKey: string, defaultVariation: string): string {
  const { username } = useFirebaseAuthContext();
  const readVariation = () =>
    kameleeonClient.getVariationKey(username ?? kameleeonClient.getVisitorCode(), flagKey);
  return useSyncExternalStore(kameleeonClient.onInitialized, readVariation) ?? defaultVariation;
}
