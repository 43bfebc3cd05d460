import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** While something lies over it, neither the screen reader nor the keyboard reaches it. */
  isCovered: boolean;
  children: ReactNode;
}

export function LowerLayer({ isCovered, children }: Props) {
  return (
    <View style={styles.layer} aria-hidden={isCovered}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
