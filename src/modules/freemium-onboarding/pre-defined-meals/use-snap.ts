import { useEffect, useRef } from 'react';
import { Image } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { getDefaultMealType } from '~/domain/meal/default-meal-type';
import { getPackagedImageAddress } from '~/platform/images/packaged-image';
import { useMealLogging } from '~/shared/photo-capture/use-meal-logging';
import { setPhotoCaptureTime } from '~/store/slices/core-loop';
import { initMealFromPartialDish } from '~/store/slices/core-loop-meal-logging';
import { setHasCompletedOnboarding } from '~/store/slices/freemium-onboarding';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { createPreDefinedMealSnapScreenTappedEvent } from '../onboarding-events';
import type { PreDefinedMealImage } from './pre-defined-meals';

/** The view of a photo in process shows it from a cache of its own, which would still be empty. */
async function readyForProcess(image: PreDefinedMealImage) {
  const address = typeof image === 'string' ? image : await getPackagedImageAddress(image);
  await Image.prefetch(address);
}

/** Treats the picture of an example meal as if the member had just taken it. */
export function useSnap(image: PreDefinedMealImage | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { cameraState, handlePreselectedImage, handleOnCancel } = useMealLogging({
    permissions: { onCameraDeny: navigation.goBack },
    onUploadSuccess: (photoId, photoUrl) =>
      dispatch(initMealFromPartialDish({ photoId, photoUrl, mealType: getDefaultMealType() })),
    isPreDefinedMeal: true,
  });

  useEffect(() => {
    if (image) readyForProcess(image).catch(() => undefined);
  }, [image]);

  // A second tap can come before the first one's picture is in process.
  const isSnapping = useRef(false);
  const isIdle = cameraState.type === 'IDLE';
  useEffect(() => {
    if (isIdle) isSnapping.current = false;
  }, [isIdle]);

  return {
    cameraState,
    handleOnCancel,
    async snap(tapLocation: 'snap' | 'image') {
      if (!image || isSnapping.current) return;
      isSnapping.current = true;
      dispatch(setHasCompletedOnboarding(true));
      dispatch(setPhotoCaptureTime(Date.now()));
      freemiumAnalyticsService.track(createPreDefinedMealSnapScreenTappedEvent({ tapLocation }));
      await handlePreselectedImage(image);
      isSnapping.current = false;
    },
  };
}
