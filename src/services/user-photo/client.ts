import { settings } from '~/platform/settings';
import { createServiceClient } from '~/services/base/create-service-client';

const path = '/userphoto-service/';

/** Base address of the members' photos. Requests need the member's authorisation header. */
export const userPhotoBaseUrl = `${settings.gatewayHost}${path}`;

export const userPhotoEndpoints = { saveUserPhoto: 'photo', getUserPhoto: 'photo' } as const;

export const userPhotoServiceApi = createServiceClient({ reducerPath: 'userPhotoApi', path });
