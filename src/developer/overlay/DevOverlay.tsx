import { useState } from 'react';

import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';
import { useAppSelector } from '~/store/store';

const DevOverlayContent = lazyScreen(async () => (await import('./DevOverlayContent')).DevOverlayContent);

/**
 * Shows the developers' tools on top of every screen. Their code only loads when one of them is switched on.
 */
export function DevOverlay() {
  const isOn = useAppSelector(({ dev }) => dev.isFPSCounterVisible || dev.isAnalyticsPanelVisible);
  const [wasOn, setWasOn] = useState(false);
  if (isOn && !wasOn) setWasOn(true);
  if (!wasOn) return null;
  return (
    <ScreenFrame isOptional>
      <DevOverlayContent />
    </ScreenFrame>
  );
}
