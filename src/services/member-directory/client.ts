import { createServiceClient } from '~/services/base/create-service-client';

const ONE_DAY_S = 86_400;

export const memberDirectoryTagTypes = { memberDetails: 'memberDetails' } as const;

/** Its answers outlive the app, so that the member's name is there at once. */
export const memberDirectoryApi = createServiceClient({
  reducerPath: 'memberDirectoryApi',
  path: '/member-directory',
  tagTypes: Object.values(memberDirectoryTagTypes),
  // Set here and not for the endpoint: saved answers come back before the endpoints are there.
  keepUnusedDataFor: ONE_DAY_S,
  // A saved answer may be older than its day in the cache: it is shown while the new one comes.
  refetchOnMountOrArgChange: ONE_DAY_S,
});
