import { createServiceClient } from '~/services/base/create-service-client';

export const mealRecognitionServiceApi = createServiceClient({
  reducerPath: 'mealRecognitionApi',
  path: '/mealrecognition-service/',
});
