import { DSBorderRadius, DSColors, DSGrid } from 'design-system';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** The ground on which payments and benefits stand, rounded like the questions below them. */
export const Card = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.card, style]} />;

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    gap: DSGrid[12],
    padding: DSGrid[12],
  },
});
