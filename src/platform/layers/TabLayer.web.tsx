import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  isOpen: boolean;
  children: ReactNode;
}

/**
 * Makes inactive tabs inert. They stay in the page behind the open one, where the keyboard could reach them.
 */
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
