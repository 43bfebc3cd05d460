import { useIsFocused } from '@react-navigation/native';
import { FootContext } from 'design-system/blocks/screen/ScreenFoot';
import { use, useEffect, useState, type ReactNode } from 'react';

import { ScreenFrame } from './ScreenFrame';

/** Stands around every screen of a stack within a screen: messages leave free the controls of the one that is open. */
export function NestedScreen({ children }: { children: ReactNode }) {
  const isOpen = useIsFocused();
  const report = use(FootContext);
  const [foot, setFoot] = useState(0);
  useEffect(() => {
    if (isOpen) report(foot);
  }, [isOpen, foot, report]);
  return (
    <FootContext value={setFoot}>
      <ScreenFrame>{children}</ScreenFrame>
    </FootContext>
  );
}
