import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { useIsAppActive } from '~/platform/app-state/use-is-app-active';
import type { Barcode } from '~/platform/barcode-reader/barcode';
import type { CameraFailure, CameraHandle } from '~/platform/camera/types';
import { sentryService } from '~/platform/crash-reports/sentry-service';
import { useAppModal } from '~/shared/app-modal/AppModalProvider';
import { FoodBarcodeCamera } from '~/shared/food/barcodes/FoodBarcodeCamera';
import { createCaptureTappedEvent } from '~/shared/photo-capture/capture-events';
import type { useMealLogging } from '~/shared/photo-capture/use-meal-logging';
import { selectCurrentMealId } from '~/store/slices/core-loop-meal-logging';
import { useAppSelector } from '~/store/store';

import { ScanditDisposedContextErrorViewedEvent } from '../analytics/scan-events';
import { CaptureControls } from './CaptureControls';
import { useBarcodeLookup } from './use-barcode-lookup';
import { useShutter } from './use-shutter';

/** Shows the live camera, which scans for barcodes, and the buttons for taking or choosing a photo. */
export function CameraStage({ mealLogging }: { mealLogging: ReturnType<typeof useMealLogging> }) {
  const { isCameraPermissionGranted, handleTakePhoto, handlePickImage } = mealLogging;
  const camera = useRef<CameraHandle>(null);
  const { state: modal } = useAppModal();
  const [isPicking, setIsPicking] = useState(false);
  const { isRewardPending, awaitReward } = useAwaitedReward();

  const isFocused = useIsFocused();
  const isAppActive = useIsAppActive();
  const isCameraOn = isCameraPermissionGranted === true && isFocused && isAppActive;
  const isReady = isCameraOn && !modal.isVisible && !isPicking;
  // After a meal is logged here, its food is still in view. Scanning it again would start another meal.
  const isScanning = isReady && !isRewardPending;

  const lookUp = useBarcodeLookup({ onMealLogged: awaitReward });
  const shutter = useShutter({
    isCameraOn,
    isReady,
    takePhoto: async () => {
      const photo = camera.current!.takePhoto();
      void handleTakePhoto(() => photo);
      await photo;
    },
  });

  const pressShutter = () => {
    shutter.pressShutter();
    if (isCameraPermissionGranted === false) void mealLogging.requireCameraPermission();
  };
  const takeBarcode = (barcode: Barcode) => {
    shutter.postponePhoto();
    void lookUp(barcode);
  };
  const openGallery = () => {
    freemiumAnalyticsService.track(createCaptureTappedEvent('photo_roll'));
    setIsPicking(true);
    const goOn = () => setIsPicking(false);
    handlePickImage().then(goOn, goOn);
  };

  return (
    <View style={styles.stage}>
      <FoodBarcodeCamera
        ref={camera}
        isOn={isCameraOn}
        isScanning={isScanning}
        onNewBarcode={takeBarcode}
        onFailure={reportFailure}
      />
      <CaptureControls
        onPressShutter={pressShutter}
        onOpenGallery={openGallery}
        onFakeScan={isScanning ? takeBarcode : undefined}
      />
    </View>
  );
}

/**
 * `isRewardPending` is true from the moment a meal is logged here until the screen loses focus or another
 * meal begins.
 */
function useAwaitedReward() {
  const mealId = useAppSelector(selectCurrentMealId);
  const [loggedMealId, setLoggedMealId] = useState<string>();
  useFocusEffect(useCallback(() => () => setLoggedMealId(undefined), []));
  return {
    isRewardPending: loggedMealId !== undefined && loggedMealId === mealId,
    awaitReward: setLoggedMealId,
  };
}

/** Reports a failure of the camera under the names that our dashboards use. */
function reportFailure({ code, message }: CameraFailure) {
  sentryService.captureException({
    title: `Scandit Error ${code}`,
    message: 'Data capture context status error',
    cause: message,
    tags: { module: 'core-loop', feature: 'capture-screen' },
  });
  freemiumAnalyticsService.track(ScanditDisposedContextErrorViewedEvent);
}

const styles = StyleSheet.create({ stage: { flex: 1 } });
