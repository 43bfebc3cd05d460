import { act, render, renderHook, waitFor } from '@testing-library/react';
import { retryFailed } from 'design-system/base/second-chance';
import { createRef } from 'react';

import { Camera } from './Camera';
import type { CameraHandle } from './types';
import { useCameraPermission } from './use-camera-permission';

jest.mock('~/platform/images/write-photo');

test('taking a photo fails if the camera can’t start', async () => {
  const inUse = new Error('In use by another app');
  const mediaDevices = { getUserMedia: () => Promise.reject(inUse) };
  Object.defineProperty(navigator, 'mediaDevices', { configurable: true, value: mediaDevices });
  const camera = createRef<CameraHandle>();
  render(<Camera ref={camera} />);
  await expect(camera.current?.takePhoto()).rejects.toBe(inUse);
});

test('a camera permission for this visit only is also valid on the next screen', async () => {
  const mediaDevices = {
    enumerateDevices: async () => [{ kind: 'videoinput' }],
    getUserMedia: async () => ({ getTracks: () => [] }),
  };
  const permissions = { query: async () => ({ state: 'prompt' }) };
  Object.defineProperty(navigator, 'mediaDevices', { configurable: true, value: mediaDevices });
  Object.defineProperty(navigator, 'permissions', { configurable: true, value: permissions });
  const first = renderHook(useCameraPermission);
  await waitFor(() => expect(first.result.current.status).toBe('undetermined'));
  await act(() => first.result.current.request());
  const next = renderHook(useCameraPermission);
  await waitFor(() => expect(next.result.current.status).toBe('granted'));
});

test('after the barcode reader failed to load, it starts again when the network returns or the member scans again', async () => {
  const mediaDevices = { getUserMedia: () => new Promise(() => undefined) };
  Object.defineProperty(navigator, 'mediaDevices', { configurable: true, value: mediaDevices });
  const reader = { postMessage: jest.fn(), onerror: (_: object) => undefined };
  const startReader = jest.fn(() => reader);
  Object.assign(globalThis, { Worker: startReader });
  const { rerender } = render(<Camera onBarcode={jest.fn()} />);
  act(() => reader.onerror({ message: 'failed to load' }));
  expect(startReader).toHaveBeenCalledTimes(1);
  retryFailed();
  await waitFor(() => expect(startReader).toHaveBeenCalledTimes(2));

  act(() => reader.onerror({ message: 'failed to load' }));
  rerender(<Camera />);
  rerender(<Camera onBarcode={jest.fn()} />);
  expect(startReader).toHaveBeenCalledTimes(3);
});
