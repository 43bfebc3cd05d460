import { useMemo } from 'react';

import { userPhotoBaseUrl } from '~/services/user-photo/client';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';

import type { PhotoSource } from './use-photo-source';

/** The picture at an address. The member's token goes along to our photo service, and to nobody else. */
export function usePhotoAt(uri: string | undefined): PhotoSource | undefined {
  const { getAuthorizationHeader } = useFirebaseAuthContext();
  return useMemo(() => {
    if (!uri) return undefined;
    if (!uri.startsWith(userPhotoBaseUrl)) return { uri };
    const headers = getAuthorizationHeader();
    return headers && { uri, headers };
  }, [uri, getAuthorizationHeader]);
}
