import { fetchBaseQuery } from '@reduxjs/toolkit/query';

import { createServiceClient } from '~/services/base/create-service-client';

export const recipeImportApi = createServiceClient({
  reducerPath: 'recipeImportApi',
  path: '/recipeimport-service/public',
  baseQuery: fetchBaseQuery,
});
