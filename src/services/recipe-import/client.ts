import { createServiceClient } from '~/services/base/create-service-client';
import { LONGEST_REQUEST_MS, plainFetchBaseQuery } from '~/services/base/fetch-base-query';

export const recipeImportApi = createServiceClient({
  reducerPath: 'recipeImportApi',
  path: '/recipeimport-service/public',
  baseQuery: plainFetchBaseQuery,
  timeout: LONGEST_REQUEST_MS,
});
