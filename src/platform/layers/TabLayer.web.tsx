import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { nameScreen } from './name-screen';

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/** Keeps the keyboard out of tabs that aren't open: they stay laid out behind the one that is. */
export function TabLayer({ isOpen, children }: Props) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    const layer = view.current as unknown as HTMLElement;
    layer.inert = !isOpen;
    const screen = layer.closest<HTMLElement>('[role=main]');
    if (isOpen && screen) nameScreen(screen);
  }, [isOpen]);

  return (
    <View ref={view} style={styles.layer}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
