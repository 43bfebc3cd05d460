import { createServiceClient } from '~/services/base/create-service-client';
import { plainFetchBaseQuery } from '~/services/base/fetch-base-query';

export const membershipApi = createServiceClient({
  reducerPath: 'membershipApi',
  path: '/membership-service/',
  baseQuery: plainFetchBaseQuery,
});
