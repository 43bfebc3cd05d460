import { createServiceClient } from '~/services/base/create-service-client';

export const communityChatApi = createServiceClient({
  reducerPath: 'communityChatApi',
  path: '/amityintegration-service/',
});
