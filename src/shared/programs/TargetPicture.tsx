import { DSColors, DSGrid, DSIcon } from 'design-system';
import { StyleSheet, View } from 'react-native';

export const TargetPicture = () => (
  <View style={styles.disc}>
    <DSIcon name="Target" size="l" color="textPrimary" />
  </View>
);

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DSGrid[24],
    height: DSGrid[48],
    justifyContent: 'center',
    width: DSGrid[48],
  },
});
