import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { basePrepareHeaders } from '~/services/base/headers';
import { joinStore } from '~/services/base/service-registry';

export const recipeImportApi = createApi({
  reducerPath: 'recipeImportApi',
  baseQuery: fetchBaseQuery({
    baseUrl: `${settings.gatewayHost}/recipeimport-service/public`,
    prepareHeaders: basePrepareHeaders,
  }),
  endpoints: () => ({}),
});
joinStore(recipeImportApi);
