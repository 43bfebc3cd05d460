import { settings } from '~/platform/settings';
import { createServiceClient } from '~/services/base/create-service-client';

const path = '/firebaseauth-service/';

/** For the account check at sign-in, which nobody is signed in for yet. */
export const firebaseAuthServiceBaseUrl = `${settings.gatewayHost}${path}`;

export const firebaseAuthServiceApi = createServiceClient({ reducerPath: 'firebaseAuthServiceApi', path });
