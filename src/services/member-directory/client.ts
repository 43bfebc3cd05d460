import { createServiceClient } from '~/services/base/create-service-client';

const ONE_DAY_S = 86_400;

export const memberDirectoryTagTypes = { memberDetails: 'memberDetails' } as const;

/** The cache is saved on the device, so that the member's name is there as soon as the app starts. */
export const memberDirectoryApi = createServiceClient({
  reducerPath: 'memberDirectoryApi',
  path: '/member-directory',
  tagTypes: Object.values(memberDirectoryTagTypes),
  // Set for the whole client, because the saved responses are restored before the endpoints are loaded.
  keepUnusedDataFor: ONE_DAY_S,
  // A saved response may be more than a day old. It is shown while the new one is loading.
  refetchOnMountOrArgChange: ONE_DAY_S,
});
