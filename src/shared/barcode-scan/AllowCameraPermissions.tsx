import enableCamera from 'assets/images/kit-onboarding/enable-camera.png';
import { DSButton, DSColors, DSGrid, DSImage, DSScreenColumn, DSText } from 'design-system';
import { FittedScroller } from 'design-system/blocks/screen/FittedScroller';
import { BackgroundColor } from 'design-system/blocks/screen/background-color';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { openAppSettings } from '~/platform/app-settings';
import '~/translations/en/meal-logging';
import '~/translations/en/shared';
import { t } from '~/translations/i18n';

interface Props {
  /** True if no camera was found. */
  isCameraMissing: boolean;
  /** Content below the text, such as a button for members who continue without the camera. */
  children?: ReactNode;
}

/** Shown instead of the camera's picture. Explains how to allow the camera, or that there is none. */
export const AllowCameraPermissions = ({ isCameraMissing, children }: Props) => (
  <View style={styles.screen}>
    <BackgroundColor value={DSColors.surfaceInverse}>
      <FittedScroller contentContainerStyle={styles.content}>
        <DSImage source={enableCamera} resizeMode="contain" style={styles.picture} />
        <DSText typography="lotaH6Regular" color="textInverse" textAlign="center" accessibilityRole="header">
          {t(isCameraMissing ? 'no-camera.title' : 'camera.allow-access.title')}
        </DSText>
        <DSText typography="p2Light" color="textInverse" textAlign="center">
          {t(isCameraMissing ? 'no-camera.body' : 'camera.allow-access.body')}
        </DSText>
        {isCameraMissing ? null : <WayToSettings />}
        {children ? <View>{children}</View> : null}
      </FittedScroller>
    </BackgroundColor>
  </View>
);

const WayToSettings = () =>
  Platform.OS === 'web' ? (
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
  );

const styles = StyleSheet.create({
  content: { ...DSScreenColumn, alignItems: 'center', gap: DSGrid[16], padding: DSGrid[24] },
  picture: { height: 100, width: '100%' },
  screen: {
    ...StyleSheet.absoluteFill,
    backgroundColor: DSColors.surfaceInverse,
    justifyContent: 'center',
  },
});
