import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

const LINE = 6;

interface Props {
  /** Must set the size of the frame. */
  style?: StyleProp<ViewStyle>;
  color?: string;
  radius?: number;
}

/** The frame of a viewfinder. Only its thick, rounded corners are visible. */
export function SquareWithCorners({ style, color = 'white', radius = 16 }: Props) {
  const mark = [styles.mark, { borderColor: color, height: 2 * radius, width: 2 * radius }];
  return (
    <View style={style}>
      <View style={[mark, styles.top, styles.left, { borderTopLeftRadius: radius }]} />
      <View style={[mark, styles.top, styles.right, { borderTopRightRadius: radius }]} />
      <View style={[mark, styles.bottom, styles.left, { borderBottomLeftRadius: radius }]} />
      <View style={[mark, styles.bottom, styles.right, { borderBottomRightRadius: radius }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { position: 'absolute' },
  top: { borderTopWidth: LINE, top: 0 },
  bottom: { borderBottomWidth: LINE, bottom: 0 },
  left: { borderLeftWidth: LINE, left: 0 },
  right: { borderRightWidth: LINE, right: 0 },
});
