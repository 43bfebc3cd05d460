import { useEffect } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { whenIdle } from '~/platform/idle/when-idle';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';

/**
 * Loads the code of the check after the first screens. If that fails, the next check is when the member
 * returns to the app.
 */
async function check(considersStore: boolean) {
  const loaded = await import('./check-force-update').catch(() => undefined);
  await loaded?.checkForceUpdate({ considersStore });
}

export const useIsForcedNativeReleaseEnabled = () =>
  useKameleoonFlag('enable_forced_native_updates', 'off') === 'on';

/**
 * Forces an update if the app is too old. Checks at the start, and whenever the member returns to the app.
 * The store is only checked at the start, and only if its flag is on.
 */
export function useCheckForceUpdate() {
  const considersStore = useIsForcedNativeReleaseEnabled();
  useEffect(() => whenIdle(() => void check(considersStore)), [considersStore]);
  useAppStateEffect({ onForeground: () => void check(false) });
}
