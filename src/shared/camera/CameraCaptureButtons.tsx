import {
  DSBorderRadius,
  DSColors,
  DSGrid,
  DSIcon,
  DSImage,
  DSRotatingLoader,
  DSRow,
  DSShutterButton,
  FadeIn,
  Touchable,
} from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

interface Props {
  previewLibraryImage?: { uri: string };
  isProcessing?: boolean;
  onLibraryTriggered: () => void;
  onCapture: () => void;
  onSwitchCamera: () => void;
  shouldHideCameraReverseIcon?: boolean;
}

export function CameraCaptureButtons({
  previewLibraryImage,
  isProcessing = false,
  onLibraryTriggered,
  onCapture,
  onSwitchCamera,
  shouldHideCameraReverseIcon = false,
}: Props) {
  if (isProcessing) {
    return (
      <View style={styles.loader}>
        <DSRotatingLoader color="textInverse" />
      </View>
    );
  }
  return (
    <FadeIn>
      <DSRow style={styles.row}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('camera.photo-library')}
          onPress={onLibraryTriggered}
          style={styles.library}
        >
          {previewLibraryImage ? (
            <DSImage source={previewLibraryImage} resizeMode="cover" style={StyleSheet.absoluteFill} />
          ) : (
            <DSIcon name="Photos" size="xl" color="textInverse" />
          )}
        </Touchable>
        <DSShutterButton size="xxl" onPress={onCapture} />
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={t('camera.switch-camera')}
          onPress={onSwitchCamera}
          style={styles.switch}
        >
          {shouldHideCameraReverseIcon ? null : (
            <DSIcon name="CameraSwitch" size="xxl" color="surfacePrimary" />
          )}
        </Touchable>
      </DSRow>
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  library: {
    alignItems: 'center',
    borderColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    borderWidth: 1,
    height: DSGrid[48],
    justifyContent: 'center',
    overflow: 'hidden',
    width: DSGrid[48],
  },
  loader: { alignItems: 'center', height: DSGrid[64], justifyContent: 'center' },
  row: { alignItems: 'center', justifyContent: 'space-between' },
  switch: { alignItems: 'center', height: DSGrid[48], justifyContent: 'center', width: DSGrid[48] },
});
