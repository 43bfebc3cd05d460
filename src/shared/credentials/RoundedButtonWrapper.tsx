import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export function RoundedButtonWrapper({ children }: { children: ReactNode }) {
  return <View style={styles.container}>{children}</View>;
}

const styles = StyleSheet.create({
  container: { alignSelf: 'stretch', borderRadius: 100, flexDirection: 'row', overflow: 'hidden' },
});
