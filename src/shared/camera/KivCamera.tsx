import { useIsFocused } from '@react-navigation/native';
import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CameraHandle, CameraProps } from '~/platform/camera/types';
import { useCameraPermission } from '~/platform/camera/use-camera-permission';

import { calculateCameraFit, type CameraFit } from './camera-fit';
import { LiveCamera } from './LiveCamera';

const RATIO = 3 / 4;

interface Props extends Omit<CameraProps, 'ref' | 'style'> {
  cameraRef?: Ref<CameraHandle>;
  cameraFit?: CameraFit;
  /** Drawn over the picture. */
  children?: ReactNode;
}

/**
 * Shows the camera's live picture, with a ratio of 3:4. Shows nothing without the camera permission. The
 * camera is off while another screen is in front.
 */
export function KivCamera({ cameraRef, cameraFit, children, ...settings }: Props) {
  const isFocused = useIsFocused();
  const { status } = useCameraPermission();
  const [place, setPlace] = useState<{ width: number; height: number }>();
  if (status !== 'granted') return null;

  const fit = place && calculateCameraFit(place.width, place.height, RATIO, cameraFit);
  const frame = fit && {
    width: fit.targetWidth,
    height: fit.targetHeight,
    left: fit.offsetX,
    top: fit.offsetY,
  };
  return (
    <View style={styles.place} onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout)}>
      {frame ? (
        <View style={[styles.frame, frame]}>
          {isFocused ? <LiveCamera {...settings} ref={cameraRef} /> : null}
          {children}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute' },
  place: { flex: 1, overflow: 'hidden' },
});
