/** The questions whose answers members can edit in the app. */
export const QuestionCode = {
  SLEEP_TIME_DAYS_OFF: 'SLEEP_TIME_DAYS_OFF',
  WAKE_UP_TIME_DAYS_OFF: 'WAKE_UP_TIME_DAYS_OFF',
  SLEEP_TIME: 'SLEEP_TIME',
  WAKE_UP_TIME: 'WAKE_UP_TIME',
  MODERATE_VIGOROUS_ACTIVITIES: 'MODERATE_VIGOROUS_ACTIVITIES',
  SITTING_ON_WEEKDAY: 'SITTING_ON_WEEKDAY',
  RESISTANCE_EXERCISE: 'RESISTANCE_EXERCISE',
} as const;
export type QuestionCode = (typeof QuestionCode)[keyof typeof QuestionCode];

export interface HealthAnswer {
  /** A `QuestionCode`, or the id of a question that members can't edit in the app. */
  id: string;
  /** Times as "HH:mm", durations in whole minutes. */
  answer: string;
}

/** Fields that the member hasn't answered are `null` or an empty list. */
export interface HealthAssessment {
  activity_level: string | null;
  antibiotics: string | null;
  avg_sleep_time_min: number | null;
  blood_pressure: string | null;
  blood_thinning_medication: boolean | null;
  bmi: number | null;
  cholesterol_or_blood_fats_medication: string[];
  delivery_method: string | null;
  diabetes_family_history: string | null;
  diabetes_medication: boolean | null;
  dog_or_cat_owner_status: string | null;
  ethnicities: string[];
  feeding_method: string | null;
  generic_goal: string | null;
  gut_conditions: string[];
  heart_disease_family_history: string | null;
  high_blood_pressure_medication: boolean | null;
  hypercholesterolemia_or_hyperlipidemia: boolean | null;
  living_area: string | null;
  menopause_status: string | null;
  moderate_vigorous_activities_min: number | null;
  resistance_exercise_min: number | null;
  sitting_on_weekday_min: number | null;
  smoking_status: string | null;
  specific_goal: string | null;
  stress_level: string | null;
  type_of_cardiovascular_disease: string[];
  type_of_diabetes: string | null;
}
