import { settings } from '~/platform/settings';
import { createServiceClient } from '~/services/base/create-service-client';

const path = '/firebaseauth-service/';

/** Base address for the account check at sign-in. At that time, nobody is signed in. */
export const firebaseAuthServiceBaseUrl = `${settings.gatewayHost}${path}`;

export const firebaseAuthServiceApi = createServiceClient({ reducerPath: 'firebaseAuthServiceApi', path });
