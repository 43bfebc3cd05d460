import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { basePrepareHeaders } from '~/services/base/headers';
import { joinStore } from '~/services/base/service-registry';

export const membershipApi = createApi({
  reducerPath: 'membershipApi',
  baseQuery: fetchBaseQuery({
    baseUrl: `${settings.gatewayHost}/membership-service/`,
    prepareHeaders: basePrepareHeaders,
  }),
  endpoints: () => ({}),
});
joinStore(membershipApi);
