import { DSBorderRadius, DSColors, DSGrid } from 'design-system';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** A card for a payment, a benefit or a warning. */
export const Card = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.card, style]} />;

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    gap: DSGrid[12],
    padding: DSGrid[12],
  },
});
