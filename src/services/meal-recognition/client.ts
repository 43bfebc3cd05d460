import { settings } from '~/platform/settings';
import { createServiceClient } from '~/services/base/create-service-client';
import { LONGEST_REQUEST_MS } from '~/services/base/fetch-base-query';

const path = '/mealrecognition-service/';

/** For the recognition that answers bit by bit, which no client of the kit can read. */
export const mealRecognitionBaseUrl = `${settings.gatewayHost}${path}`;

export const mealRecognitionServiceApi = createServiceClient({
  reducerPath: 'mealRecognitionApi',
  path,
  timeout: LONGEST_REQUEST_MS,
});
