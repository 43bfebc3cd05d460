import { settings } from '~/platform/settings';
import { createServiceClient } from '~/services/base/create-service-client';

export const LearningJourneyServiceApiTagTypes = { content: 'learningjourney-service.content' } as const;

export const learningjourneyServiceApi = createServiceClient({
  reducerPath: 'learningjourneyServiceApi',
  host: settings.unifiedHost,
  path: '/learningjourney-service',
  tagTypes: Object.values(LearningJourneyServiceApiTagTypes),
});
