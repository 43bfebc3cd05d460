import { createServiceClient } from '~/services/base/create-service-client';

export const scoringTagTypes = {
  /** Tag for scores of days, and of the meals in them. */
  dayScore: 'day-score',
  /** Tag for scores of the diet over longer periods. */
  scoreFfq: 'score-ffq',
} as const;

export const scoringApi = createServiceClient({
  reducerPath: 'scoringApi',
  path: '/scoring-service/',
  tagTypes: Object.values(scoringTagTypes),
});
