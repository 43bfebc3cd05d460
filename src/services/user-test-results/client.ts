import { createServiceClient } from '~/services/base/create-service-client';

export const userTestResultsApi = createServiceClient({
  reducerPath: 'userTestResultsApi',
  path: '/usertestresults-service/public',
});
