import { fetchBaseQuery } from '@reduxjs/toolkit/query';

import { createServiceClient } from '~/services/base/create-service-client';

export const orderTrackingApi = createServiceClient({
  reducerPath: 'orderTrackingApi',
  path: '/ordertracking-service/public/',
  baseQuery: fetchBaseQuery,
});
