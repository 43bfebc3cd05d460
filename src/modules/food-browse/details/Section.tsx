import { DSDivider, DSGrid } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What a food’s page tells next, below a line. */
export const Section = ({ children }: { children: ReactNode }) => (
  <View style={styles.section}>
    <DSDivider />
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: DSGrid[24] } });
