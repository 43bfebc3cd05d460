import { DSColors, DSGrid } from 'design-system';
import { StyleSheet, View } from 'react-native';

export const Separator = () => <View testID="contributing-factor-separator" style={styles.line} />;

const styles = StyleSheet.create({
  line: { backgroundColor: DSColors.surfaceTertiary, height: 1, marginVertical: DSGrid[16] },
});
