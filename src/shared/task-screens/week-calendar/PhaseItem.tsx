import { DSGrid, DSRow, DSText } from 'design-system';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  text: string;
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** Explains a colour of the calendar. */
export function PhaseItem({ text, color, style }: Props) {
  return (
    <DSRow style={[styles.item, style]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <DSText typography="p4Light">{text}</DSText>
    </DSRow>
  );
}

const styles = StyleSheet.create({
  dot: { borderRadius: DSGrid[6], height: DSGrid[12], width: DSGrid[12] },
  item: { alignItems: 'center', gap: DSGrid[8] },
});
