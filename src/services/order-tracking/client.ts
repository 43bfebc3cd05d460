import { createServiceClient } from '~/services/base/create-service-client';
import { plainFetchBaseQuery } from '~/services/base/fetch-base-query';

export const orderTrackingApi = createServiceClient({
  reducerPath: 'orderTrackingApi',
  path: '/ordertracking-service/public/',
  baseQuery: plainFetchBaseQuery,
});
