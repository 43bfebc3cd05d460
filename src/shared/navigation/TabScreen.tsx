import { useIsFocused } from '@react-navigation/native';
import { FootContext } from 'design-system/blocks/screen/ScreenFoot';
import { useEffect, useState, type ReactNode } from 'react';

import { TabLayer } from '~/platform/layers/TabLayer';
import { footOfTab } from '~/shared/messages/foot-of-screen';

import { ScreenFrame } from './ScreenFrame';

/** Wraps every screen of the tabs. */
export function TabScreen({ children }: { children: ReactNode }) {
  const isOpen = useIsFocused();
  const [foot, setFoot] = useState(0);
  useEffect(() => {
    if (!isOpen) return undefined;
    footOfTab.set(foot);
    return () => footOfTab.set(0);
  }, [isOpen, foot]);

  return (
    <FootContext value={setFoot}>
      <TabLayer isOpen={isOpen}>
        <ScreenFrame>{children}</ScreenFrame>
      </TabLayer>
    </FootContext>
  );
}
