/** `contain` shows the whole picture. `cover` fills the space and cuts off the rest of the picture. */
export type CameraFit = 'contain' | 'cover';

/**
 * Returns the size and position of a picture in the given space. `ratio` is the picture's width divided by
 * its height.
 */
export function calculateCameraFit(width: number, height: number, ratio: number, fit: CameraFit = 'contain') {
  const isAsWideAsPlace = ratio > width / height === (fit === 'contain');
  const targetWidth = isAsWideAsPlace ? width : height * ratio;
  const targetHeight = isAsWideAsPlace ? width / ratio : height;
  return {
    targetWidth,
    targetHeight,
    offsetX: (width - targetWidth) / 2,
    offsetY: (height - targetHeight) / 2,
  };
}
