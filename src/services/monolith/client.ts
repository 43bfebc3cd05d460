import { createApi } from '@reduxjs/toolkit/query/react';

import { settings } from '~/platform/settings';
import { kivFetchBaseQuery } from '~/services/base/fetch-base-query';
import { basePrepareHeaders } from '~/services/base/headers';
import { reloadAfterChanges } from '~/services/base/reload-after-changes';
import { ManifestRevisionId } from '~/utils/build-info';
import { registerServiceClient } from '~/services/base/service-registry';

export const AppConfig = { apiBase: `${settings.monolithHost}/api` };

export const apiTagTypes = {
  eatLess: 'eat-less',
  customRecipes: 'CustomRecipes',
  referenceRecipes: 'ReferenceRecipes',
  user: 'user',
  bloodSpotCard: 'BloodSpotCard',
  mealScore: 'MealScore',
  dayScoreForPeriod: 'DayScoreForPeriod',
  recentMeals: 'recent-meals',
  mealsForDate: 'meals-for-date',
  meal: 'meal',
} as const;

/** Hearts change before they are saved. If no response arrives, they have to change back soon. */
export const HEART_TIMEOUT_MS = 20_000;

/** The client of the monolith, into which features inject their endpoints. */
export const baseApi = createApi({
  reducerPath: 'baseApi',
  tagTypes: Object.values(apiTagTypes),
  ...reloadAfterChanges(
    kivFetchBaseQuery({
      baseUrl: AppConfig.apiBase,
      prepareHeaders: async (headers, request) => {
        await basePrepareHeaders(headers, request);
        headers.set('User-Agent', `kiv_app/${ManifestRevisionId} android`);
        return headers;
      },
    }),
  ),
  endpoints: () => ({}),
});
registerServiceClient(baseApi);
