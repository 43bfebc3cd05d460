import { useEffect, useEffectEvent, useRef } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { createCaptureTappedEvent } from '~/shared/photo-capture/capture-events';

interface Options {
  isCameraOn: boolean;
  /** If false, a requested photo is taken as soon as this turns true. */
  isReady: boolean;
  /** Settles when the photo has been taken or has failed. */
  takePhoto: () => Promise<unknown>;
}

/** Takes one photo at a time, and ignores presses of the shutter in between. */
export function useShutter({ isCameraOn, isReady, takePhoto }: Options) {
  const isPhotoRequested = useRef(false);
  const isTakingPhoto = useRef(false);

  function takeRequestedPhoto() {
    if (!isPhotoRequested.current || !isReady) return;
    isPhotoRequested.current = false;
    isTakingPhoto.current = true;
    const finish = () => {
      isTakingPhoto.current = false;
    };
    takePhoto().then(finish, finish);
  }
  const getReady = useEffectEvent(takeRequestedPhoto);
  useEffect(() => {
    if (isReady) getReady();
  }, [isReady]);

  // Turning the camera off cancels the requested photo.
  useEffect(() => {
    if (!isCameraOn) return;
    return () => {
      isTakingPhoto.current = false;
      isPhotoRequested.current = false;
    };
  }, [isCameraOn]);

  return {
    pressShutter() {
      if (isTakingPhoto.current) return;
      freemiumAnalyticsService.track(createCaptureTappedEvent('camera_shutter'));
      sentryService.trace({ name: 'photo-capture', status: 'start' });
      isPhotoRequested.current = true;
      takeRequestedPhoto();
    },
    /**
     * Call this when a barcode interrupts a photo. The photo is taken again as soon as `isReady` turns true.
     */
    postponePhoto() {
      isPhotoRequested.current ||= isTakingPhoto.current;
    },
  };
}
