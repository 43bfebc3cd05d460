import { renderHook } from '@testing-library/react';

import { userPhotoBaseUrl } from '~/services/user-photo/client';

import { usePhotoAt } from './use-photo-at';

const mockIdentity = { getAuthorizationHeader: () => ({ Authorization: 'Bearer token' }) };
jest.mock('~/shared/identity/FirebaseAuthProvider', () => ({ useFirebaseAuthContext: () => mockIdentity }));

it.each([
  [`${userPhotoBaseUrl}public/photo/1`, { Authorization: 'Bearer token' }],
  [`https://elsewhere.test/photo?from=${userPhotoBaseUrl}`, undefined],
  [userPhotoBaseUrl.replace('/gateway', '.elsewhere.test/gateway'), undefined],
])('fetches %s with %p', (uri, headers) => {
  expect(renderHook(() => usePhotoAt(uri)).result.current).toEqual({ uri, headers });
});
