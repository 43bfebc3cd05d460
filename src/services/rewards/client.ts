import { createServiceClient } from '~/services/base/create-service-client';

export const rewardsServiceTagTypes = {
  rewardsSummary: 'rewards-summary',
  currency: 'currency',
  plantDiversity: 'plant-diversity',
} as const;

export const rewardsServiceApi = createServiceClient({
  reducerPath: 'rewardsServiceApi',
  path: '/rewards-service',
  tagTypes: Object.values(rewardsServiceTagTypes),
  // If a response is lost, the home screen shows old numbers until the request times out.
  timeout: 45_000,
});
