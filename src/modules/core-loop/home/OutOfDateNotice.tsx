import { DSBorderRadius, DSColors, DSGrid, DSText, Touchable } from 'design-system';
import { StyleSheet } from 'react-native';

import '~/translations/en/freemium-home';
import { t } from '~/translations/i18n';

/** A quiet word that the numbers may have changed since, with a way to ask again. */
export function OutOfDateNotice({ onPress }: { onPress: () => void }) {
  return (
    <Touchable
      accessibilityRole="button"
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
      style={({ pressed }) => [styles.notice, pressed && styles.pressed]}
    >
      <DSText typography="p3Regular" color="textSecondary" textAlign="center" maxFontSizeMultiplier={1.5}>
        {t('freemium-home-screen.out-of-date')}
      </DSText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignSelf: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius.full,
    marginHorizontal: DSGrid[16],
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[4],
  },
  pressed: { backgroundColor: DSColors.surfaceTertiary },
});
