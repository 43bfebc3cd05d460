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
  // The home screen shows old numbers until a request that was lost has ended.
  timeout: 45_000,
});
