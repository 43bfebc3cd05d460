import { DSBorderRadius, DSColors, DSGrid, DSScreenColumn } from 'design-system';
import { StyleSheet } from 'react-native';

export const listStyles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    paddingVertical: DSGrid[16],
  },
  content: { ...DSScreenColumn, paddingBottom: DSGrid[40], paddingHorizontal: DSGrid[16] },
});
