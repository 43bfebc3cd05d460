import { calculateCameraFit } from './camera-fit';

it.each([
  [360, 640, 'contain', [360, 480, 0, 80]],
  [360, 640, 'cover', [480, 640, -60, 0]],
  [600, 600, 'contain', [450, 600, 75, 0]],
  [600, 600, 'cover', [600, 800, 0, -100]],
] as const)('%d × %d, %s', (width, height, fit, [targetWidth, targetHeight, offsetX, offsetY]) => {
  expect(calculateCameraFit(width, height, 0.75, fit)).toEqual({
    targetWidth,
    targetHeight,
    offsetX,
    offsetY,
  });
});
