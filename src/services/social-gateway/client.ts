import { createServiceClient } from '~/services/base/create-service-client';

export const SocialGatewayApiTagTypes = {
  posts: 'community.groups.posts',
  comments: 'community.groups.comments',
  notifications: 'community.groups.notifications',
  groupsJoined: 'community.groups.joined',
} as const;

export const socialGatewayServiceApi = createServiceClient({
  reducerPath: 'community.socialGatewayApi',
  path: '/socialgateway-service/',
  tagTypes: Object.values(SocialGatewayApiTagTypes),
});
