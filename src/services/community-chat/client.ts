import { createServiceClient } from '~/services/base/create-service-client';

export const CommunityChatApiTagTypes = { notificationStatus: 'community-chat.notification-status' } as const;

export const communityChatApi = createServiceClient({
  reducerPath: 'communityChatApi',
  path: '/amityintegration-service/',
  tagTypes: Object.values(CommunityChatApiTagTypes),
});
