import { createServiceClient } from '~/services/base/create-service-client';

export const programsApi = createServiceClient({ reducerPath: 'programsApi', path: '/program-service/' });
