import { StyleSheet, View } from 'react-native';

import { DSRow } from '../../base/DSRow';
import { useFontScale } from '../../base/font-scale';
import { DSButton, type DSButtonProps } from './DSButton';

const SMALLEST_BUTTON = 120;

interface Props {
  buttons: DSButtonProps[];
  gap: number;
}

/**
 * Shows buttons of equal width side by side. If the row is too narrow, for example with a large font, they
 * wrap.
 */
export function ButtonRow({ buttons, gap }: Props) {
  const flexBasis = SMALLEST_BUTTON * useFontScale();
  return (
    <DSRow style={[styles.row, { gap }]}>
      {buttons.map((button, index) => (
        <View key={index} style={[styles.button, { flexBasis }]}>
          <DSButton {...button} />
        </View>
      ))}
    </DSRow>
  );
}

const styles = StyleSheet.create({
  row: { flexWrap: 'wrap' },
  button: { flexGrow: 1, flexShrink: 1 },
});
