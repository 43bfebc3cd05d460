import { fetchBaseQuery } from '@reduxjs/toolkit/query';

import { createServiceClient } from '~/services/base/create-service-client';

export const recipeServiceApi = createServiceClient({
  reducerPath: 'recipeServiceApi',
  path: '/recipe-service/public/',
  baseQuery: fetchBaseQuery,
});
