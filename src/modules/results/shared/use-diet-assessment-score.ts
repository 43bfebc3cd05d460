import { useGetFFQDietScoreQuery } from '~/services/monolith/diet-assessment';

/** The score of the diet that the member described before their test, as exact as the service gives it. */
export const useDietAssessmentScore = (): number | undefined =>
  useGetFFQDietScoreQuery().data?.ffq_diet_score ?? undefined;
