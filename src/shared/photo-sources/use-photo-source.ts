import { useMemo } from 'react';

import { photoUrls } from '~/domain/meal/meal-pictures';
import { userPhotoBaseUrl, userPhotoEndpoints } from '~/services/user-photo/client';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

import { findOwnCopy } from './own-copies';

/** Use the same object as long as its values are the same: images load again if they get a new one. */
export interface PhotoSource {
  uri: string;
  headers?: Record<string, string>;
}

/** Returns a photo that the member took. Nobody else can load it. */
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

/** Returns the picture of a dish, a meal or a recipe. If there is a photo by the member, it comes first. */
export function usePhotoSource(item: Pictured | undefined, fallback?: Pictured): PhotoSource | undefined {
  const own = useAuthedPhotoSource(item?.photo_logging_photo_id);
  const uri = item && photoUrls(item, fallback);
  const other = useMemo(() => (uri ? { uri } : undefined), [uri]);
  return own ?? other;
}
