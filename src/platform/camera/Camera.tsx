import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef, useState } from 'react';

import { createStart } from './start';
import { CameraFailureCode, type CameraProps } from './types';

/** Shows the camera's live picture. Needs the camera permission. */
export function Camera({ ref, barcodeTypes = [], onBarcode, onFailure, ...settings }: CameraProps) {
  const view = useRef<CameraView>(null);
  const [start] = useState(createStart);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      await start.isDone;
      const photo = await view.current?.takePictureAsync({ quality: 1, shutterSound: false });
      if (!photo) throw new Error('No image data available');
      return photo.uri;
    },
  }));

  return (
    <CameraView
      {...settings}
      ref={view}
      pictureSize="1920x1080"
      animateShutter={false}
      barcodeScannerSettings={{ barcodeTypes: [...barcodeTypes] }}
      // Scanning stays on even without `onBarcode`: a phone restarts its camera whenever scanning is turned
      // on or off.
      onBarcodeScanned={barcodeTypes.length > 0 ? ({ data, type }) => onBarcode?.({ data, type }) : undefined}
      onCameraReady={start.finish}
      onMountError={({ message }) => {
        start.fail(new Error(message));
        onFailure?.({ code: CameraFailureCode.noPicture, message });
      }}
    />
  );
}
