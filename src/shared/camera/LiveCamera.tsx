import { DSButton } from 'design-system';
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Camera } from '~/platform/camera/Camera';
import { CameraFailureCode, type CameraProps } from '~/platform/camera/types';
import '~/translations/en/meal-logging';
import { t } from '~/translations/i18n';

import { CameraNotice } from './CameraNotice';

interface Props extends Omit<CameraProps, 'style'> {
  /** Drawn over the picture, as long as there is one. */
  children?: ReactNode;
}

/** Fills its place with the camera's picture; where the camera doesn't start, with a word on it and another try. */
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
