import { fetchBaseQuery } from '@reduxjs/toolkit/query';

import { createServiceClient } from '~/services/base/create-service-client';

export const membershipApi = createServiceClient({
  reducerPath: 'membershipApi',
  path: '/membership-service/',
  baseQuery: fetchBaseQuery,
});
