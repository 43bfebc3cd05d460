import { DSBorderRadius, DSColors, DSGrid, DSShadowStyleByElevation, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { ToastInputs } from './toasts';

/** Shows what went wrong, and optionally what to do next. */
export function ErrorToast({ text1, text2 }: ToastInputs['error']) {
  return (
    <View style={styles.card}>
      <DSText typography="p2Regular">{text1}</DSText>
      {text2 ? (
        <DSText typography="p3Regular" color="textSecondary">
          {text2}
        </DSText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...DSShadowStyleByElevation[5],
    backgroundColor: DSColors.surfacePrimary,
    borderLeftColor: DSColors.borderFailure,
    borderLeftWidth: DSGrid[4],
    borderRadius: DSBorderRadius[8],
    gap: DSGrid[4],
    maxWidth: 400,
    padding: DSGrid[16],
    width: '90%',
  },
});
