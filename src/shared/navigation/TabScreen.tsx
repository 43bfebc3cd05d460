import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { TabLayer } from '~/platform/layers/TabLayer';

import { ScreenFrame } from './ScreenFrame';

/** Stands around every screen of the tabs. */
export function TabScreen({ children }: { children: ReactNode }) {
  return (
    <TabLayer isOpen={useIsFocused()}>
      <ScreenFrame>{children}</ScreenFrame>
    </TabLayer>
  );
}
