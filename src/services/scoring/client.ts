import { createServiceClient } from '~/services/base/create-service-client';

export const scoringApi = createServiceClient({ reducerPath: 'scoringApi', path: '/scoring-service/' });
