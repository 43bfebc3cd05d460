import { DSScreen } from 'design-system';
import { useEffect } from 'react';

import { createScreenViewedEvent } from '~/analytics/freemium/app-events';
import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { getDefaultMealType } from '~/domain/meal/default-meal-type';
import { useUnsavedWork } from '~/shared/navigation/work-in-hand';
import { LoggingProcessing } from '~/shared/photo-capture/processing/LoggingProcessing';
import { startMealLoggingSpan } from '~/shared/photo-capture/spans';
import { useMealLogging } from '~/shared/photo-capture/use-meal-logging';
import { initMealFromPartialDish } from '~/store/slices/core-loop-meal-logging';
import { useAppDispatch } from '~/store/store';
import { CoreLoopScreens, useAppNavigation } from '~/utils/navigation';

import { CameraStage } from './CameraStage';

/** The camera screen, where members start a meal with a photo or with the barcode of a food. */
export function CaptureScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const mealLogging = useMealLogging({
    permissions: { onCameraDeny: navigation.goBack },
    onUploadSuccess: (photoId, photoUrl, takenAt) =>
      dispatch(
        initMealFromPartialDish({
          photoId,
          photoUrl,
          mealType: getDefaultMealType(takenAt),
          startAt: takenAt?.toISOString(),
        }),
      ),
  });
  const { cameraState, handleOnCancel, isCameraPermissionGranted, isPhotoRollPermissionGranted } =
    mealLogging;
  useUnsavedWork(() => cameraState.type === 'PROCESSING');

  useEffect(() => {
    startMealLoggingSpan('meal-logging-root');
  }, []);

  useEffect(() => {
    if (isCameraPermissionGranted === undefined || isPhotoRollPermissionGranted === undefined) return;
    freemiumAnalyticsService.track(
      createScreenViewedEvent(CoreLoopScreens.Capture, {
        has_photo_roll_permission: isPhotoRollPermissionGranted,
        has_camera_permission: isCameraPermissionGranted,
      }),
    );
  }, [isCameraPermissionGranted, isPhotoRollPermissionGranted]);

  return (
    <DSScreen
      scrollDisabled
      disableInsets
      horizontalPadding={false}
      keyboardAvoiding={false}
      backgroundColor="surfaceInverse"
      statusBarStyle="light-content"
    >
      {cameraState.type === 'PROCESSING' ? (
        <LoggingProcessing
          imageUri={cameraState.photoUri}
          handleOnCancel={handleOnCancel}
          shouldFlash={cameraState.photoType === 'CAMERA'}
        />
      ) : (
        <CameraStage mealLogging={mealLogging} />
      )}
    </DSScreen>
  );
}
