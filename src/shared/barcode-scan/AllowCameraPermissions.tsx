import { DSButton, DSColors, DSGrid, DSIcon, DSScreenColumn, DSText } from 'design-system';
import { Platform, StyleSheet, View } from 'react-native';

import { openAppSettings } from '~/platform/app-settings';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

/** In place of the camera's picture: why the app needs it, and the way to allow it. */
export function AllowCameraPermissions() {
  return (
    <View style={styles.screen}>
      <View style={styles.content}>
        <DSIcon name="Camera" size="xxl" color="textInverse" />
        <DSText typography="lotaH6Regular" color="textInverse" textAlign="center" accessibilityRole="header">
          {t('camera.allow-access.title')}
        </DSText>
        <DSText typography="p2Light" color="textInverse" textAlign="center">
          {t('camera.allow-access.body')}
        </DSText>
        {Platform.OS === 'web' ? (
          <DSText typography="p2Light" color="textInverse" textAlign="center">
            {t('camera.allow-access.in-browser')}
          </DSText>
        ) : (
          <DSButton
            variant="primary"
            size="xl"
            iconName="Settings"
            iconPosition="left"
            text={t('camera.allow-access.open-settings')}
            accessibilityHint={t('camera.allow-access.open-settings-accessibility-hint')}
            onPress={openAppSettings}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { ...DSScreenColumn, alignItems: 'center', gap: DSGrid[16], padding: DSGrid[24] },
  screen: {
    ...StyleSheet.absoluteFill,
    backgroundColor: DSColors.surfaceInverse,
    justifyContent: 'center',
  },
});
