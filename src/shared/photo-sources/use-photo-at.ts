import { useMemo } from 'react';

import { userPhotoBaseUrl } from '~/services/user-photo/client';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

import type { PhotoSource } from './use-photo-source';

/** Returns the picture at a URL. Only requests to our photo service contain the member's token. */
export function usePhotoAt(uri: string | undefined): PhotoSource | undefined {
  const { getAuthorizationHeader } = useFirebaseAuthContext();
  return useMemo(() => {
    if (!uri) return undefined;
    if (!uri.startsWith(userPhotoBaseUrl)) return { uri };
    const headers = getAuthorizationHeader();
    return headers && { uri, headers };
  }, [uri, getAuthorizationHeader]);
}
