import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { basePrepareHeaders } from '~/services/base/headers';
import { joinStore } from '~/services/base/service-registry';

export const recipeServiceApi = createApi({
  reducerPath: 'recipeServiceApi',
  baseQuery: fetchBaseQuery({
    baseUrl: `${settings.gatewayHost}/recipe-service/public/`,
    prepareHeaders: basePrepareHeaders,
  }),
  endpoints: () => ({}),
});
joinStore(recipeServiceApi);
