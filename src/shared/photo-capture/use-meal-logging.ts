import { startTransition, useEffect, useEffectEvent } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { sentryService } from '~/platform/crash-reports/sentry-service';
import { stopKivActiveSpan } from '~/platform/crash-reports/spans';
import { afterInteractions } from '~/platform/deferred-work';
import { closeAllDialogs } from '~/platform/dialogs';
import { getPackagedImageAddress } from '~/platform/images/packaged-image';
import { pickPhoto } from '~/platform/photo-library';
import { useLastingErrorMessage } from '~/shared/messages/use-lasting-error-message';
import { useMessage } from '~/shared/messages/use-message';
import { keepOwnCopy } from '~/shared/photo-sources/own-copies';
import { setImageSource, setPhotoCaptureTime, type ImageSource } from '~/store/slices/core-loop';
import { updateMealName } from '~/store/slices/core-loop-meal-logging';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';
import { getUserCountryLocale } from '~/translations/locale';
import { AppException } from '~/utils/app-exception';

import { addRecognisedIngredients } from './add-recognised-ingredients';
import { beginCapture } from './begin-capture';
import { getCameraState } from './camera-state';
import { photoLoggingReport } from './photo-logging-report';
import { startMealLoggingSpan } from './spans';
import { trackPhotoFailure } from './track-photo-failure';
import { useCurrentCapture } from './use-current-capture';
import { useMealStreaming } from './use-meal-streaming';
import { useNavigateToConfirm } from './use-navigate-to-confirm';
import { usePhotoLoggingPermissions } from './use-photo-logging-permissions';
import { usePhotoUpload, type UploadedPhoto } from './use-photo-upload';

const TOAST_MS = 2000;
const GALLERY_QUALITY = 0.7;

interface Options {
  permissions: { onCameraDeny: () => void };
  /**
   * Called when the photo is uploaded, to create the meal. `takenAt` is only set for photos from the camera.
   */
  onUploadSuccess: (photoId: string, photoUrl: string, takenAt?: Date) => void;
  /** If true, the photo is a picture of ours, and the app doesn't ask for the camera. */
  isPreDefinedMeal?: boolean;
}

interface Capture {
  /** Whether the member still waits for the meal. */
  isWanted: () => boolean;
  takenAt?: Date;
  /** Sends the same photo again. Missing until there is a photo, and for pictures of ours. */
  sendAgain?: () => void;
}

/**
 * Returns functions that turn a photo into a meal. The confirm screen opens as soon as the meal has a title.
 */
export function useMealLogging({ permissions, onUploadSuccess, isPreDefinedMeal = false }: Options) {
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const offerAnotherTry = useLastingErrorMessage();
  const navigateToConfirm = useNavigateToConfirm();
  const uploadPhoto = usePhotoUpload();
  const capture = useCurrentCapture();
  const { streamHandler } = useMealStreaming();
  const access = usePhotoLoggingPermissions({ onDeny: permissions.onCameraDeny });

  const isCameraRefused = !isPreDefinedMeal && access.isCameraPermissionGranted === false;
  const askForCamera = useEffectEvent(() => {
    if (!capture.photo) void access.requireCameraPermission();
  });
  useEffect(() => {
    if (isCameraRefused) return afterInteractions(() => askForCamera());
  }, [isCameraRefused]);

  function showFailure({ isWanted, sendAgain }: Capture) {
    const body = t('search-screen.photo-logging.meal-recognition-error');
    if (sendAgain && isWanted()) offerAnotherTry(body, sendAgain);
    else showToast(body, { dismissAfter: TOAST_MS });
    capture.giveUp();
    stopKivActiveSpan('wrapper');
  }

  const recogniseMeal = ({ photo_id, source_url_external }: UploadedPhoto, current: Capture) =>
    streamHandler({
      params: { imageUrl: source_url_external, photoId: photo_id, country: getUserCountryLocale() },
      onTitleReceived(title) {
        dispatch(updateMealName(title));
        navigateToConfirm({ type: 'New' });
      },
      onIngredientsReceived: (meal) => dispatch(addRecognisedIngredients(meal)),
      onError(error) {
        const name = error instanceof Error ? error.name : undefined;
        if (name === 'AbortError') return;
        sentryService.captureException({
          ...photoLoggingReport,
          message: 'Error recognising meal from image',
          cause: error,
        });
        trackPhotoFailure('Failed meal recognition', error);
        if (name !== 'MealRecognitionError') showFailure(current);
      },
    });

  async function processPhoto(uri: string, source: ImageSource, current: Capture) {
    startMealLoggingSpan('photo-upload');
    const uploaded = await uploadPhoto(uri, source).finally(() => stopKivActiveSpan('photo-upload'));
    if (!current.isWanted()) return;
    keepOwnCopy(uploaded.photo_id, uri);
    onUploadSuccess(uploaded.photo_id, uploaded.source_url_external, current.takenAt);
    dispatch(setImageSource(source));
    void recogniseMeal(uploaded, current);
  }

  async function handleTakePhoto(takePhoto: () => Promise<string>, takenAt = new Date()) {
    const isWanted = dispatch(beginCapture());
    const current: Capture = { isWanted, takenAt };
    offerAnotherTry();
    try {
      const photoUri = await takePhoto();
      if (!isWanted()) return;
      current.sendAgain = () => void handleTakePhoto(() => Promise.resolve(photoUri), takenAt);
      dispatch(setPhotoCaptureTime(takenAt.getTime()));
      startMealLoggingSpan('meal-recognition', 'camera');
      // In a transition, so that the upload starts before the photo is rendered.
      startTransition(() => capture.setPhoto({ photoType: 'CAMERA', photoUri }));
      sentryService.trace({ name: 'photo-capture', status: 'stop' });
      await processPhoto(photoUri, 'camera', current);
    } catch (error) {
      sentryService.captureException({ ...photoLoggingReport, message: 'Error taking photo', cause: error });
      sentryService.captureException({
        ...photoLoggingReport,
        message: 'Error capturing the image',
        cause: error,
        tags: { module: 'photo-logging' },
      });
      trackPhotoFailure('Failed meal recognition', error);
      if (isWanted()) showFailure(current);
    }
  }

  /** Rejects if no photo is chosen or it can't be processed, so that the camera can continue. */
  async function handlePickImage(choosePhoto = pickImage) {
    const isWanted = dispatch(beginCapture());
    const current: Capture = { isWanted };
    const isAllowed = await access.requireMediaLibraryPermission();
    try {
      const photoUri = isAllowed ? await choosePhoto() : undefined;
      if (photoUri && isWanted()) {
        offerAnotherTry();
        current.sendAgain = () =>
          void handlePickImage(() => Promise.resolve(photoUri)).catch(() => undefined);
        dispatch(setPhotoCaptureTime(Date.now()));
        startMealLoggingSpan('meal-recognition', 'image-picker');
        startMealLoggingSpan('validate-photo');
        // There is a photo now, so dialogs about the camera are no longer needed.
        closeAllDialogs();
        capture.setPhoto({ photoType: 'PICKER', photoUri });
        stopKivActiveSpan('validate-photo');
        return await processPhoto(photoUri, 'photo_roll', current);
      }
    } catch (error) {
      if (isWanted()) showFailure(current);
      throw error;
    }
    if (isWanted()) capture.giveUp();
    throw new AppException('User cancelled image selection or permission denied');
  }

  async function handlePreselectedImage(image: ImageSourcePropType | string) {
    const isWanted = dispatch(beginCapture());
    startMealLoggingSpan('meal-recognition', 'preselected');
    try {
      const photoUri = typeof image === 'string' ? image : await getPackagedImageAddress(image);
      capture.setPhoto({ photoType: 'PICKER', photoUri });
      await processPhoto(photoUri, 'pre_defined_meal', { isWanted });
    } catch {
      if (isWanted()) showFailure({ isWanted });
    }
  }

  return {
    cameraState: getCameraState(capture.photo, isPreDefinedMeal || access.isCameraPermissionGranted),
    isCameraPermissionGranted: access.isCameraPermissionGranted,
    isPhotoRollPermissionGranted: access.isPhotoRollPermissionGranted,
    requireCameraPermission: access.requireCameraPermission,
    handleTakePhoto,
    handlePickImage,
    handlePreselectedImage,
    handleOnCancel: capture.giveUp,
  };
}

async function pickImage() {
  try {
    return (await pickPhoto({ quality: GALLERY_QUALITY }))?.uri;
  } catch (error) {
    sentryService.captureException({ ...photoLoggingReport, message: 'Error picking image', cause: error });
    throw error;
  }
}
