import type { UnknownAction } from '@reduxjs/toolkit';
import { type CombinedState, createApi } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { kivFetchBaseQuery } from '~/services/base/fetch-base-query';
import { basePrepareHeaders } from '~/services/base/headers';
import { stateRestored } from '~/utils/state-restored';

const ONE_DAY_S = 86_400;

export const memberDirectoryTagTypes = { memberDetails: 'memberDetails' } as const;

type Cache = CombinedState<Record<string, never>, 'memberDetails', 'memberDirectoryApi'>;

/** What was saved of the cache: the finished answers and their tags. */
function readSavedCache(action: UnknownAction): Cache | undefined {
  const saved =
    stateRestored.match(action) && (action.payload.memberDirectoryApi as Partial<Cache> | undefined);
  if (!saved) return undefined;
  const { queries = {}, provided = { tags: {}, keys: {} } } = saved;
  return { queries, provided, mutations: {} } as Cache;
}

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
