import { renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { getCrashReports } from '~/platform/crash-reports/reports';

import { usePhotoUpload } from './use-photo-upload';

const PHOTO = 'http://localhost/cms/pictures/pre-defined-meals/oatmeal.jpeg';
jest.mock('~/platform/images/compress-photo', () => ({ compressPhoto: async (uri: string) => uri }));

async function startUpload() {
  const { store, control } = await startBackend('fiona');
  const { result } = renderHook(usePhotoUpload, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return { control, upload: () => result.current(PHOTO, 'camera') };
}

it('uploads a photo and returns the URL from which the member can load it', async () => {
  const { upload } = await startUpload();
  const { photo_id, source_url_external } = await upload();
  expect(source_url_external).toMatch(`/gateway/userphoto-service/public/photo/${photo_id}`);
});

it.each([
  [{ fault: '500', path: '/upload-url' }, 'presigned-url', 'Failed to get signed upload URL'],
  [{ fault: '403', path: '/photo-store/' }, 'gcs-upload', 'Upload failed with status 403'],
  [{ fault: 'offline', path: '/photo-store/' }, 'unknown', 'Failed to fetch'],
])('reports the step that failed: %p', async (fault, step, message) => {
  const { control, upload } = await startUpload();
  await control(fault);
  await expect(upload()).rejects.toMatchObject({ name: 'RTKQFetchError', status: 'unknown', message });
  expect(getCrashReports().at(-1)).toMatchObject({ title: 'Photo Upload Error', message, tags: { step } });
});

it('gives up an upload that gets no response', async () => {
  const { upload } = await startUpload();
  const { fetch } = globalThis;
  const { promise: isSent, resolve: tellSent } = Promise.withResolvers<void>();
  globalThis.fetch = (input, init) => {
    if (init?.method !== 'PUT') return fetch(input, init);
    tellSent();
    return new Promise(() => undefined);
  };
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'setImmediate', 'nextTick'] });
  const outcome = upload().catch((failure: unknown) => failure);
  await isSent;
  await jest.advanceTimersByTimeAsync(120_000);
  jest.useRealTimers();
  expect(await outcome).toMatchObject({ message: 'The upload got no answer' });
});
