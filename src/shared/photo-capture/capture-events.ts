import type { FreemiumEvent } from '~/analytics/freemium/app-events';
import type { ImageSource } from '~/store/slices/core-loop';

type PermissionType = 'camera' | 'photo_roll';

export const createCameraPermissionRequestedEvent = (permission_type: PermissionType): FreemiumEvent => ({
  event_name: 'Camera_Permission_Requested',
  permission_type,
});

export const createCameraPermissionReceivedEvent = (
  permission_type: PermissionType,
  status: string,
): FreemiumEvent => ({ event_name: 'Camera_Permission_Received', permission_type, status });

export const createCaptureTappedEvent = (tap_location: 'camera_shutter' | 'photo_roll'): FreemiumEvent => ({
  event_name: 'Capture_Tapped',
  tap_location,
});

export const createPhotoLoggingErroredEvent = (
  error_type: 'Failed upload' | 'Failed meal recognition',
  image_source?: ImageSource,
  error_message?: string,
  error_code?: string,
): FreemiumEvent => ({
  event_name: 'Photo_Logging_Errored',
  error_type,
  image_source,
  error_message,
  error_code,
});
