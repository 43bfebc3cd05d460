import { StyleSheet, View } from 'react-native';

import { DSText } from '../text/DSText';
import { colorPalette, DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';

export interface Quote {
  title?: string;
  text: string;
}

/** Shows the message to which another one replies. */
export function MessageQuote({ title, text, isDark = false }: Quote & { isDark?: boolean }) {
  const color = isDark ? 'textInverse' : 'textPrimary';
  return (
    <View style={[styles.box, isDark ? styles.dark : styles.light]}>
      {title ? (
        <DSText typography="p4Regular" color={color} style={styles.title}>
          {title}
        </DSText>
      ) : null}
      <DSText typography="p4Light" color={color} numberOfLines={1}>
        {text}
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    borderRadius: DSBorderRadius[8],
    marginBottom: DSGrid[8],
    marginTop: DSGrid[4],
    padding: DSGrid[8],
  },
  dark: { backgroundColor: colorPalette.brand.blue[300] },
  light: { backgroundColor: DSColors.surfaceTertiary },
  title: { marginBottom: DSGrid[2] },
});
