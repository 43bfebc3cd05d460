/** A photo that is being uploaded and recognised. `PICKER` is also used for pictures of example meals. */
export interface PhotoInProcess {
  photoType: 'CAMERA' | 'PICKER';
  /** A file on this device, or the URL of an example meal's picture. */
  photoUri: string;
}

export type CameraState =
  /** The permission for the camera isn't known yet. */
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
