import photoRoll from 'assets/images/core-loop/photo-roll.png';
import { DSBorderRadius, DSColors, Touchable } from 'design-system';
import { Image, StyleSheet } from 'react-native';

import '~/translations/en/photo-capture';
import { t } from '~/translations/i18n';

export function OpenPhotoGalleryButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('capture-screen.open-photo-gallery-button.accessibility-label')}
      accessibilityHint={t('capture-screen.open-photo-gallery-button.accessibility-hint')}
      testID="photo-roll"
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={onPress}
    >
      <Image source={photoRoll} style={styles.image} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor: DSColors.secondaryBrandDefault,
    borderRadius: DSBorderRadius.full,
    height: 64,
    justifyContent: 'center',
    width: 64,
  },
  pressed: { backgroundColor: DSColors.secondaryBrandPressed },
  image: { height: 30, width: 30 },
});
