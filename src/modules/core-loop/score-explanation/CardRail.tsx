import { DSGrid, DSScreenColumn } from 'design-system';
import { Children, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

/** Cards side by side, which scroll sideways on a phone. A wide window shows all of them at once. */
export function CardRail({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  if (width > DSScreenColumn.maxWidth) {
    const cards = Children.map(children, (card) => <View style={styles.card}>{card}</View>);
    return <View style={[styles.rail, styles.rows]}>{cards}</View>;
  }
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.rail}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  card: { flexBasis: 220, flexGrow: 1, maxWidth: 280 },
  rail: { gap: DSGrid[8], paddingHorizontal: DSGrid[16] },
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
