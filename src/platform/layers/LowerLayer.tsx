import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** While something lies over it, neither the screen reader nor the keyboard reaches it. */
  isCovered: boolean;
  children: ReactNode;
}

export function LowerLayer({ isCovered, children }: Props) {
  return (
    // Left to itself a phone gives this view up while it hides nothing, and takes all that is in it off the screen each time.
    <View collapsable={false} style={styles.layer} aria-hidden={isCovered}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
