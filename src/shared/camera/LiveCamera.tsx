import { DSButton } from 'design-system';
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Camera } from '~/platform/camera/Camera';
import { CameraFailureCode, type CameraProps } from '~/platform/camera/types';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

import { CameraNotice } from './CameraNotice';

interface Props extends Omit<CameraProps, 'style'> {
  /** Shown over the picture. Hidden if the camera doesn't start. */
  children?: ReactNode;
}

/**
 * Fills its parent with the camera's picture. If the camera doesn't start, shows a message and a button to
 * try again.
 */
export function LiveCamera({ onFailure, children, ...camera }: Props) {
  const [hasPicture, setHasPicture] = useState(true);
  if (!hasPicture) {
    return (
      <CameraNotice title={t('camera.not-started.title')} body={t('camera.not-started.body')}>
        <DSButton
          variant="primary"
          size="m"
          shouldFitContainer={false}
          text={t('camera.not-started.try-again')}
          onPress={() => setHasPicture(true)}
        />
      </CameraNotice>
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
