import { DSBorderRadius, DSColors, DSGrid, DSRow, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** Shown in one line. */
  heading: ReactNode;
  description: string;
  /** Shown above the heading. */
  children?: ReactNode;
}

export const ExplanationCard = ({ heading, description, children }: Props) => (
  <View style={styles.card}>
    {children}
    <DSRow style={styles.heading}>{heading}</DSRow>
    <DSText typography="p2Regular" color="textTertiary">
      {description}
    </DSText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    flexGrow: 1,
    gap: DSGrid[8],
    maxWidth: 280,
    padding: DSGrid[16],
  },
  heading: { alignItems: 'center', gap: DSGrid[8] },
});
