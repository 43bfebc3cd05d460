import { DSGrid } from 'design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** Cards side by side, which scroll from edge to edge of the screen. */
export const CardRail = ({ children }: { children: ReactNode }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.rail}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ rail: { gap: DSGrid[8], paddingHorizontal: DSGrid[16] } });
