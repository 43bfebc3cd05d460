import { emptyHealthAssessment } from '~/services/user-health-assessment/empty-health-assessment';
import { useGetAssessmentsQuery } from '~/services/user-health-assessment/endpoints';
import type { HealthAssessment } from '~/services/user-health-assessment/types';

export const useUserHealthAssessment = (): HealthAssessment =>
  useGetAssessmentsQuery().data ?? emptyHealthAssessment;
