import { useEffect } from 'react';

import { useAppStateEffect } from '~/platform/app-state/use-app-state-effect';
import { whenIdle } from '~/platform/idle/when-idle';
import { useKameleoonFlag } from '~/shared/feature-flags/use-kameleoon-flag';

/** The check comes after the first screens; without a network it waits until the app is next opened. */
async function check(considersStore: boolean) {
  const loaded = await import('./check-force-update').catch(() => undefined);
  await loaded?.checkForceUpdate({ considersStore });
}

export const useIsForcedNativeReleaseEnabled = () =>
  useKameleoonFlag('enable_forced_native_updates', 'off') === 'on';

/** Looks for an update that can't be put off: at the start in the store too, later only over the air. */
export function useCheckForceUpdate() {
  const considersStore = useIsForcedNativeReleaseEnabled();
  useEffect(() => whenIdle(() => void check(considersStore)), [considersStore]);
  useAppStateEffect({ onForeground: () => void check(false) });
}
