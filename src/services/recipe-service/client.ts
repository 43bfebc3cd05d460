import { createServiceClient } from '~/services/base/create-service-client';
import { plainFetchBaseQuery } from '~/services/base/fetch-base-query';

export const recipeServiceApi = createServiceClient({
  reducerPath: 'recipeServiceApi',
  path: '/recipe-service/public/',
  baseQuery: plainFetchBaseQuery,
});
