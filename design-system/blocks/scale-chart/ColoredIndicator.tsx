import { StyleSheet, View } from 'react-native';

export const INDICATOR_DIAMETER = 12;

interface Props {
  indicatorColor?: string;
  /** Position of the ring's centre, from 0 at the left end of the scale to 1 at the right end. */
  position: number;
}

/** The ring that marks the value on the scale. */
export function ColoredIndicator({ indicatorColor = 'black', position }: Props) {
  return <View style={[styles.ring, { borderColor: indicatorColor, left: `${position * 100}%` }]} />;
}

const styles = StyleSheet.create({
  ring: {
    backgroundColor: 'white',
    borderRadius: INDICATOR_DIAMETER / 2,
    borderWidth: 4,
    height: INDICATOR_DIAMETER,
    marginLeft: -INDICATOR_DIAMETER / 2,
    position: 'absolute',
    top: 0,
    width: INDICATOR_DIAMETER,
  },
});
