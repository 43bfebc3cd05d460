import { useGetAssessmentsQuery } from '~/services/user-health-assessment/endpoints';
import type { HealthAssessment } from '~/services/user-health-assessment/types';

/** Of a member who has answered nothing. */
export const emptyHealthAssessment: HealthAssessment = {
  activity_level: null,
  antibiotics: null,
  avg_sleep_time_min: null,
  blood_pressure: null,
  blood_thinning_medication: null,
  bmi: null,
  cholesterol_or_blood_fats_medication: [],
  delivery_method: null,
  diabetes_family_history: null,
  diabetes_medication: null,
  dog_or_cat_owner_status: null,
  ethnicities: [],
  feeding_method: null,
  generic_goal: null,
  gut_conditions: [],
  heart_disease_family_history: null,
  high_blood_pressure_medication: null,
  hypercholesterolemia_or_hyperlipidemia: null,
  living_area: null,
  menopause_status: null,
  moderate_vigorous_activities_min: null,
  resistance_exercise_min: null,
  sitting_on_weekday_min: null,
  smoking_status: null,
  specific_goal: null,
  stress_level: null,
  type_of_cardiovascular_disease: [],
  type_of_diabetes: null,
};

export const useUserHealthAssessment = (): HealthAssessment =>
  useGetAssessmentsQuery().data ?? emptyHealthAssessment;
