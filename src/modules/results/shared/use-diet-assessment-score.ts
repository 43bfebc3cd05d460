import { useGetFFQDietScoreQuery } from '~/services/monolith/diet-assessment';

/** Returns the score of the diet that the member described before their test, without rounding it. */
export const useDietAssessmentScore = (): number | undefined =>
  useGetFFQDietScoreQuery().data?.ffq_diet_score ?? undefined;
