import { createApi } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { kivFetchBaseQuery } from '~/services/base/fetch-base-query';
import { basePrepareHeaders } from '~/services/base/headers';
import { readSavedCache } from '~/services/base/saved-cache';
import { joinStore } from '~/services/base/service-registry';

const ONE_DAY_S = 86_400;

export const memberDirectoryTagTypes = { memberDetails: 'memberDetails' } as const;

/** Its answers outlive the app, so that the member's name is there at once. */
export const memberDirectoryApi = createApi({
  reducerPath: 'memberDirectoryApi',
  tagTypes: Object.values(memberDirectoryTagTypes),
  baseQuery: kivFetchBaseQuery({
    baseUrl: `${settings.gatewayHost}/member-directory`,
    prepareHeaders: basePrepareHeaders,
  }),
  extractRehydrationInfo: readSavedCache,
  // Set here and not for the endpoint: saved answers come back before the endpoints are there.
  keepUnusedDataFor: ONE_DAY_S,
  // A saved answer may be older than its day in the cache: it is shown while the new one comes.
  refetchOnMountOrArgChange: ONE_DAY_S,
  endpoints: () => ({}),
});
joinStore(memberDirectoryApi);
