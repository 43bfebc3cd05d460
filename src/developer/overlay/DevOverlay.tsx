import { useState } from 'react';

import { lazyScreen } from '~/shared/navigation/lazy-screen';
import { ScreenFrame } from '~/shared/navigation/ScreenFrame';
import { useAppSelector } from '~/store/store';

const DevOverlayContent = lazyScreen(async () => (await import('./DevOverlayContent')).DevOverlayContent);

/** What developers see above every screen. Its code comes once they switch some of it on. */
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
