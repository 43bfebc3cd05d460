import { createServiceClient } from '~/services/base/create-service-client';
import { LONGEST_REQUEST_MS } from '~/services/base/fetch-base-query';

export const explanationServiceApi = createServiceClient({
  reducerPath: 'explanationServiceApi',
  path: '/explanation-service',
  timeout: LONGEST_REQUEST_MS,
});
