import { DSButton, DSColors, DSGrid, DSText } from 'design-system';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Camera } from '~/platform/camera/Camera';
import { CameraFailureCode, type CameraProps } from '~/platform/camera/types';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

interface Props extends Omit<CameraProps, 'style'> {
  /** Drawn over the picture, as long as there is one. */
  children?: ReactNode;
}

/** Fills its place with the camera's picture; where the camera doesn't start, with a word on it and another try. */
export function LiveCamera({ onFailure, children, ...camera }: Props) {
  const [hasPicture, setHasPicture] = useState(true);
  if (!hasPicture) {
    return (
      <View style={styles.failure}>
        <View accessibilityRole="alert" style={styles.content}>
          <DSText typography="p1Regular" color="textInverse" textAlign="center">
            {t('camera.not-started.title')}
          </DSText>
          <DSText typography="p2Light" color="textInverse" textAlign="center">
            {t('camera.not-started.body')}
          </DSText>
        </View>
        <View>
          <DSButton
            variant="primary"
            size="m"
            shouldFitContainer={false}
            text={t('camera.not-started.try-again')}
            onPress={() => setHasPicture(true)}
          />
        </View>
      </View>
    );
  }
  return (
    <>
      <Camera
        {...camera}
        onFailure={(failure) => {
          if (failure.code === CameraFailureCode.noPicture) setHasPicture(false);
          onFailure?.(failure);
        }}
        style={StyleSheet.absoluteFill}
      />
      {children}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: DSGrid[8], maxWidth: 280 },
  failure: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: DSColors.surfaceInverse,
    gap: DSGrid[16],
    justifyContent: 'center',
  },
});
