import { settings } from '~/platform/settings';
import { createServiceClient } from '~/services/base/create-service-client';
import { LONGEST_REQUEST_MS } from '~/services/base/fetch-base-query';

const path = '/mealrecognition-service/';

/** Base address for the streamed recognition. Service clients can't read streams. */
export const mealRecognitionBaseUrl = `${settings.gatewayHost}${path}`;

export const mealRecognitionServiceApi = createServiceClient({
  reducerPath: 'mealRecognitionApi',
  path,
  timeout: LONGEST_REQUEST_MS,
});
