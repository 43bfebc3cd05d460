import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/** Keeps the keyboard out of tabs that aren't open: they stay laid out behind the one that is. */
export function TabLayer({ isOpen, children }: Props) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    (view.current as unknown as HTMLElement).inert = !isOpen;
  }, [isOpen]);

  return (
    <View ref={view} style={styles.layer}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
