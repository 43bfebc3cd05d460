import { DSBorderRadius } from 'design-system';
import { StyleSheet, View } from 'react-native';

export const FoodHighlight = () => <View style={styles.highlight} />;

const styles = StyleSheet.create({
  highlight: {
    backgroundColor: '#FFDD3C33',
    borderRadius: DSBorderRadius[12],
    inset: 0,
    pointerEvents: 'none',
    position: 'absolute',
  },
});
