import { StyleSheet, View } from 'react-native';

import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';

interface Props {
  color?: string;
  label: string;
  hasRoundedLeftBorder: boolean;
  hasRoundedRightBorder: boolean;
}

// A larger label would run into the next one.
const MAX_FONT_SIZE_MULTIPLIER = 1.1;

/** A band of the scale, with its label below. */
export function ColoredBand({
  color = DSColors.surfaceInverse,
  label,
  hasRoundedLeftBorder,
  hasRoundedRightBorder,
}: Props) {
  return (
    <>
      <View
        style={[
          styles.bar,
          { backgroundColor: color },
          hasRoundedLeftBorder && styles.roundedLeft,
          hasRoundedRightBorder && styles.roundedRight,
        ]}
      />
      <DSText typography="p4Light" maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER} style={styles.label}>
        {label}
      </DSText>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { height: DSGrid[4], marginBottom: DSGrid[8] },
  // Lets the label use the gap before the next band. Otherwise, “10%” would wrap below a narrow band.
  label: { marginRight: -DSGrid[4] },
  roundedLeft: { borderBottomLeftRadius: 2, borderTopLeftRadius: 2 },
  roundedRight: { borderBottomRightRadius: 2, borderTopRightRadius: 2 },
});
