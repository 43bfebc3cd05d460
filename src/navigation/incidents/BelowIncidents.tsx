import { useMemo, useState, type ReactNode } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { laterComponent } from '~/shared/navigation/later-component';

import type { AppIncidentBannerProps } from './AppIncidentBanner';

const AppIncidentBanner = laterComponent<AppIncidentBannerProps>(
  async () => (await import('./AppIncidentBanner')).AppIncidentBanner,
);

/**
 * Shows incidents in a banner on top of every screen. The screens treat it like the phone's status bar, and
 * begin below it.
 */
export function BelowIncidents({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const below = useMemo(() => ({ ...insets, top: Math.max(insets.top, height) }), [insets, height]);
  return (
    <>
      <SafeAreaInsetsContext value={below}>{children}</SafeAreaInsetsContext>
      <AppIncidentBanner onHeight={setHeight} />
    </>
  );
}
