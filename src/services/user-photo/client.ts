import { createServiceClient } from '~/services/base/create-service-client';

export const userPhotoServiceApi = createServiceClient({
  reducerPath: 'userPhotoApi',
  path: '/userphoto-service/',
});
