/** A photo that is being uploaded and recognised, from the camera, or picked from those that were there. */
export interface PhotoInProcess {
  photoType: 'CAMERA' | 'PICKER';
  /** On this device. */
  photoUri: string;
}

export type CameraState =
  /** It isn't known yet whether the camera may be used. */
  | { type: 'LOADING' }
  | { type: 'PERMISSION_REQUIRED' }
  | { type: 'IDLE' }
  | ({ type: 'PROCESSING' } & PhotoInProcess);

export function getCameraState(
  photo: PhotoInProcess | undefined,
  isGranted: boolean | undefined,
): CameraState {
  if (photo) return { type: 'PROCESSING', ...photo };
  if (isGranted === undefined) return { type: 'LOADING' };
  return { type: isGranted ? 'IDLE' : 'PERMISSION_REQUIRED' };
}
