/** How the picture fills its place: wholly inside it, or over all of it. */
export type CameraFit = 'contain' | 'cover';

/** Where a picture of that ratio of width to height stands in its place, and how large it is there. */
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
