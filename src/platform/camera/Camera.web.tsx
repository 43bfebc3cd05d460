import { useSecondChance } from 'design-system/base/second-chance';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import type { BarcodeType } from '~/platform/barcode-reader/barcode';
import { readFrames } from '~/platform/barcode-reader/read-frames';
import { startPhotoWriter, writePhoto } from '~/platform/images/write-photo';

import { createStart } from './start';
import { CameraFailureCode, type CameraProps } from './types';

const FULL_HD = { width: { ideal: 1920 }, height: { ideal: 1080 } };
const NO_TYPES: readonly BarcodeType[] = [];

async function waitForPicture(video: HTMLVideoElement) {
  // The first callback can come before there is a picture. `currentTime` is 0 until then.
  do await new Promise((resolve) => video.requestVideoFrameCallback(resolve));
  while (video.currentTime === 0);
}

/** Shows the camera's live picture in a browser. Ignores `flash` and `zoom`. */
export function Camera({
  ref,
  facing = 'back',
  barcodeTypes = NO_TYPES,
  onBarcode,
  onFailure,
  style,
}: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [start] = useState(createStart);
  const reportBarcode = useEffectEvent(onBarcode ?? (() => undefined));
  const reportFailure = useEffectEvent((code: number, message: string) => onFailure?.({ code, message }));

  useEffect(() => void startPhotoWriter(), []);

  useEffect(() => {
    const facingMode = facing === 'front' ? 'user' : 'environment';
    const opening = navigator.mediaDevices.getUserMedia({ video: { ...FULL_HD, facingMode } });
    let isOver = false;
    opening.then(
      (stream) => {
        if (isOver || !video.current) return;
        video.current.srcObject = stream;
        void waitForPicture(video.current).then(start.finish);
      },
      (failure: unknown) => {
        if (isOver) return;
        start.fail(failure);
        reportFailure(CameraFailureCode.noPicture, String(failure));
      },
    );
    return () => {
      isOver = true;
      const stop = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());
      opening.then(stop, () => undefined);
    };
  }, [facing, start]);

  const [hasReaderFailed, setHasReaderFailed] = useState(false);
  useSecondChance(hasReaderFailed, () => setHasReaderFailed(false));
  // When scanning stops, forgets the failure, so that the next scan starts the barcode reader again.
  if (hasReaderFailed && !onBarcode) setHasReaderFailed(false);
  const isReading = onBarcode !== undefined && !hasReaderFailed;
  useEffect(() => {
    if (!isReading || !video.current) return;
    return readFrames(video.current, {
      types: barcodeTypes,
      onBarcode: reportBarcode,
      onFailure: (message) => {
        setHasReaderFailed(true);
        reportFailure(CameraFailureCode.noBarcodes, message);
      },
    });
  }, [isReading, barcodeTypes]);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      await start.isDone;
      // The component may have been unmounted in the meantime.
      if (!video.current) throw new Error('No image data available');
      return writePhoto(new VideoFrame(video.current));
    },
  }));

  return (
    <View style={style}>
      <video
        ref={video}
        // Screen readers skip the video, which has no sound and no controls.
        aria-hidden
        autoPlay
        muted
        playsInline
        style={facing === 'front' ? MIRRORED : FILLED}
      />
    </View>
  );
}

const FILLED = { width: '100%', height: '100%', objectFit: 'cover' } as const;
const MIRRORED = { ...FILLED, transform: 'scaleX(-1)' } as const;
