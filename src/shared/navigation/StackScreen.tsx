import { useIsFocused } from '@react-navigation/native';
import { FootContext } from 'design-system/blocks/screen/ScreenFoot';
import { useEffect, useState, type ReactNode } from 'react';

import { ScreenLayer } from '~/platform/layers/ScreenLayer';
import { hideSplash } from '~/platform/splash';
import { footOfScreen } from '~/shared/messages/foot-of-screen';

import { KeptStore } from './KeptStore';
import { ScreenFrame } from './ScreenFrame';

/** Wraps every screen of the root stack. */
export function StackScreen({ children }: { children: ReactNode }) {
  const isOpen = useIsFocused();
  const [foot, setFoot] = useState(0);
  useEffect(() => {
    if (isOpen) footOfScreen.set(foot);
  }, [isOpen, foot]);

  return (
    <FootContext value={setFoot}>
      <ScreenLayer isOpen={isOpen}>
        <KeptStore>
          <ScreenFrame>
            {children}
            <SplashEnd />
          </ScreenFrame>
        </KeptStore>
      </ScreenLayer>
    </FootContext>
  );
}

/** Hides the splash screen when the first screen is drawn. Until its code has loaded, a screen is blank. */
function SplashEnd() {
  useEffect(hideSplash, []);
  return null;
}
