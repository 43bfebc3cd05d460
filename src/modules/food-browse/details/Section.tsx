import { DSDivider, DSGrid } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A section of the food's page, with a divider above it. */
export const Section = ({ children }: { children: ReactNode }) => (
  <View style={styles.section}>
    <DSDivider />
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: DSGrid[24] } });
