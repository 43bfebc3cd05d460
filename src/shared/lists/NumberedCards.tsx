import { DSBorderRadius, DSColors, DSGrid, DSRenderHtml, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** A numbered list of short texts, each on a card. */
export const NumberedCards = ({ texts }: { /** May contain HTML tags. */ texts: readonly string[] }) => (
  <View role="list" style={styles.list}>
    {texts.map((text, index) => (
      <View key={text} role="listitem" style={styles.card}>
        <View style={styles.number}>
          <DSText typography="nantesH3Light" maxFontSizeMultiplier={1.6}>
            {index + 1}
          </DSText>
        </View>
        <View style={styles.text}>
          <DSRenderHtml typography="p2Light">{text}</DSRenderHtml>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: DSGrid[16] },
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    flexDirection: 'row',
    gap: DSGrid[16],
    minHeight: 98,
    padding: DSGrid[16],
  },
  number: {
    alignItems: 'center',
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DSGrid[56] / 2,
    height: DSGrid[56],
    justifyContent: 'center',
    width: DSGrid[56],
  },
  text: { flex: 1 },
});
