import { render } from '@testing-library/react';
import { createRef } from 'react';

import { Camera } from './Camera';
import type { CameraHandle } from './types';

jest.mock('~/platform/images/write-photo');

test('a photo that was asked for early is given up when the camera doesn’t start', async () => {
  const inUse = new Error('In use by another app');
  const mediaDevices = { getUserMedia: () => Promise.reject(inUse) };
  Object.defineProperty(navigator, 'mediaDevices', { configurable: true, value: mediaDevices });
  const camera = createRef<CameraHandle>();
  render(<Camera ref={camera} />);
  await expect(camera.current?.takePhoto()).rejects.toBe(inUse);
});
