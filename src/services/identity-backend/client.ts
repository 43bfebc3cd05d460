import { createServiceClient } from '~/services/base/create-service-client';

export const firebaseAuthServiceApi = createServiceClient({
  reducerPath: 'firebaseAuthServiceApi',
  path: '/firebaseauth-service/',
});
