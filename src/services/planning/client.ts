import { createServiceClient } from '~/services/base/create-service-client';

/** `customRecipes` has the same value as the monolith's tag for recipes. */
export const planningTagTypes = {
  plan: 'PLAN',
  planScore: 'PLAN_SCORE',
  planByDate: 'PLAN_BY_DATE',
  customRecipes: 'CustomRecipes',
} as const;

export const planningApi = createServiceClient({
  reducerPath: 'planningApi',
  path: '/recipe-service/public/',
  tagTypes: Object.values(planningTagTypes),
});
