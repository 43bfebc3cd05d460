import { useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  isCovered: boolean;
  children: ReactNode;
}

/** The keyboard's focus returns to where it was when the cover is gone. */
export function LowerLayer({ isCovered, children }: Props) {
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    if (!isCovered) return;
    const layer = view.current as unknown as HTMLElement;
    const { activeElement } = document;
    layer.inert = true;
    return () => {
      layer.inert = false;
      if (activeElement instanceof HTMLElement) activeElement.focus({ preventScroll: true });
    };
  }, [isCovered]);

  return (
    <View ref={view} style={styles.layer}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
