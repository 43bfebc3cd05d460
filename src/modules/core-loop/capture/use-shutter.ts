import { useEffect, useEffectEvent, useRef } from 'react';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { createCaptureTappedEvent } from '~/shared/photo-capture/capture-events';

interface Options {
  isCameraOn: boolean;
  /** A photo is taken only then, also one that was asked for before. */
  isReady: boolean;
  /** Settles when the photo is in hand, or there is none. */
  takePhoto: () => Promise<unknown>;
}

/** However often it is pressed, the shutter takes one photo at a time. */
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

  // A camera that goes off takes along what was asked of it.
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
    /** A barcode came into view: a photo that is being taken waits for its turn. */
    postponePhoto() {
      isPhotoRequested.current ||= isTakingPhoto.current;
    },
  };
}
