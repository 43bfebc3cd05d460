import { useIsFocused } from '@react-navigation/native';
import { FootContext } from 'design-system/blocks/screen/ScreenFoot';
import { use, useEffect, useState, type ReactNode } from 'react';

import { ScreenFrame } from './ScreenFrame';

/**
 * Wraps every screen of a nested stack. Reports the height of the controls at the bottom of the open one, so
 * that messages don't cover them.
 */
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
