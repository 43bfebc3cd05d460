import { useSyncExternalStore } from 'react';

import { kameleeonClient } from '~/platform/feature-flags';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

/**
 * Returns the member's variation of a flag. Returns the default until the flags have loaded, and for unknown
 * flags.
 */
export function useKameleoonFlag(flagKey: string, defaultVariation: string): string {
  const { username } = useFirebaseAuthContext();
  const readVariation = () =>
    kameleeonClient.getVariationKey(username ?? kameleeonClient.getVisitorCode(), flagKey);
  return useSyncExternalStore(kameleeonClient.onInitialized, readVariation) ?? defaultVariation;
}
