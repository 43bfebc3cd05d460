import { createServiceClient } from '~/services/base/create-service-client';

export const userHealthAssessmentApi = createServiceClient({
  reducerPath: 'userHealthAssessmentApi',
  path: '/userhealthassessment-service/public',
});
