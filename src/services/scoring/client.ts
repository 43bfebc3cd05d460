import { createServiceClient } from '~/services/base/create-service-client';

export const scoringTagTypes = {
  /** Scores of days. */
  dayScore: 'day-score',
  /** Scores of the diet over longer times. */
  scoreFfq: 'score-ffq',
} as const;

export const scoringApi = createServiceClient({
  reducerPath: 'scoringApi',
  path: '/scoring-service/',
  tagTypes: Object.values(scoringTagTypes),
});
