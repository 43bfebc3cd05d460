import { DSBorderRadius, DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

export const ChatUserTypeTag = ({ tag, style }: { tag: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.tag, style]}>
    <DSText typography="p4Regular">{tag}</DSText>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'center',
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DSBorderRadius[4],
    paddingHorizontal: DSGrid[6],
    paddingVertical: DSGrid[4],
  },
});
