import { useIsFocused } from '@react-navigation/native';
import { FootContext } from 'design-system/blocks/screen/ScreenFoot';
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenLayer } from '~/platform/layers/ScreenLayer';
import { footOfScreen } from '~/shared/messages/foot-of-screen';

import { ScreenFrame } from './ScreenFrame';

/** Stands around every screen of the root stack. */
export function StackScreen({ children }: { children: ReactNode }) {
  const isOpen = useIsFocused();
  const isAtRest = useIsAtRest(isOpen);
  const [foot, setFoot] = useState(0);
  useEffect(() => {
    if (isOpen) footOfScreen.set(foot);
  }, [isOpen, foot]);

  return (
    <FootContext value={setFoot}>
      <ScreenLayer isOpen={isOpen}>
        <ScreenFrame>{children}</ScreenFrame>
        {isAtRest ? null : <View style={StyleSheet.absoluteFill} />}
      </ScreenLayer>
    </FootContext>
  );
}

/** So long a second press may follow the first. */
const DOUBLE_PRESS_MS = 300;

/**
 * A double press on "back" closes one screen: the one that leaves takes no more presses, and the one below it none
 * until the second has passed.
 */
function useIsAtRest(isOpen: boolean): boolean {
  const [isAtRest, setIsAtRest] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsAtRest(isOpen), isOpen ? DOUBLE_PRESS_MS : 0);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isOpen && isAtRest;
}
