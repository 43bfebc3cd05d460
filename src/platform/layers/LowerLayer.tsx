import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** Whether another layer covers this one. If so, screen readers and the keyboard skip it. */
  isCovered: boolean;
  children: ReactNode;
}

export function LowerLayer({ isCovered, children }: Props) {
  return (
    // Without `collapsable={false}`, a phone removes this view whenever it isn't covered. Each change would
    // then take all its children off the screen.
    <View collapsable={false} style={styles.layer} aria-hidden={isCovered}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
