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

/**
 * Loads the picture into the cache of React Native's `Image`, which shows it while it is processed. `DSImage`
 * uses another cache.
 */
async function readyForProcess(image: PreDefinedMealImage) {
  const address = typeof image === 'string' ? image : await getPackagedImageAddress(image);
  await Image.prefetch(address);
}

/** Processes the picture of an example meal like a photo that the member has just taken. */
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

  // Ignores a second tap that comes before `cameraState` has changed.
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
