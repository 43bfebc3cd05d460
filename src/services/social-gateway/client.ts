import { createServiceClient } from '~/services/base/create-service-client';

export const socialGatewayServiceApi = createServiceClient({
  reducerPath: 'community.socialGatewayApi',
  path: '/socialgateway-service/',
});
