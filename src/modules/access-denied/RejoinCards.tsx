import { DSBorderRadius, DSColors, DSGrid, DSImage, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/access-denied';
import { t } from '~/translations/i18n';

import { getRejoinPicture } from './rejoin-pictures';

const benefits = ['scores', 'photo-logging', 'programs', 'recipes', 'clubs', 'meal-planning'] as const;

/** Shows the benefits of the membership, with a card for each. */
export function RejoinCards() {
  return (
    <View style={styles.list}>
      {benefits.map((name) => (
        <View key={name} style={styles.card}>
          <DSImage source={getRejoinPicture(name)} style={styles.picture} />
          <View style={styles.texts}>
            <DSText typography="p1Regular" accessibilityRole="header">
              {t(`access-denied.rejoin-cards.${name}.title`)}
            </DSText>
            <DSText typography="p2Light" color="textSecondary">
              {t(`access-denied.rejoin-cards.${name}.body`)}
            </DSText>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius[12], overflow: 'hidden' },
  list: { gap: DSGrid[16] },
  picture: { aspectRatio: 1.46, width: '100%' },
  texts: { gap: DSGrid[4], padding: DSGrid[16] },
});
