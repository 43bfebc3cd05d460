import { useMemo } from 'react';

import { photoUrls } from '~/domain/meal/meal-pictures';
import { userPhotoBaseUrl, userPhotoEndpoints } from '~/services/user-photo/client';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

import { findOwnCopy } from './own-copies';

/** Stays the same object as long as it says the same: an image fetches a new one again. */
export interface PhotoSource {
  uri: string;
  headers?: Record<string, string>;
}

/** A photo that the member took; nobody else may fetch it. */
export function useAuthedPhotoSource(photoId: string | undefined): PhotoSource | undefined {
  const { getAuthorizationHeader } = useFirebaseAuthContext();
  return useMemo(() => {
    const headers = photoId && getAuthorizationHeader();
    if (!headers) return undefined;
    const ownCopy = findOwnCopy(photoId);
    if (ownCopy) return { uri: ownCopy };
    return { uri: `${userPhotoBaseUrl}public/${userPhotoEndpoints.getUserPhoto}/${photoId}`, headers };
  }, [photoId, getAuthorizationHeader]);
}

type Pictured = Parameters<typeof photoUrls>[0] & { photo_logging_photo_id?: string };

/** The picture of a dish, a meal or a recipe: the member's own photo before any other. */
export function usePhotoSource(item: Pictured | undefined, fallback?: Pictured): PhotoSource | undefined {
  const own = useAuthedPhotoSource(item?.photo_logging_photo_id);
  const uri = item && photoUrls(item, fallback);
  const other = useMemo(() => (uri ? { uri } : undefined), [uri]);
  return own ?? other;
}
