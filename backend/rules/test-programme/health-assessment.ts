/**
 * A member's answers about their health and habits. Times are HH:mm, durations are in minutes, and choices
 * are stored as codes.
 */
export interface HealthAnswers {
  id: string;
  username: string;
  answers: Record<string, string | string[]>;
}

const MINUTES_IN_A_DAY = 24 * 60;
const DAYS_OFF = 2;

const minutesOf = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
};

function nightBetween(asleep: string | undefined, awake: string | undefined): number | undefined {
  if (!asleep || !awake) return undefined;
  return (minutesOf(awake) - minutesOf(asleep) + MINUTES_IN_A_DAY) % MINUTES_IN_A_DAY;
}

/**
 * Returns the member's answers in the form that their results need. Missing answers are `null` or an empty
 * list.
 */
export function assess(answers: HealthAnswers['answers']) {
  const text = (code: string) => (typeof answers[code] === 'string' ? answers[code] : undefined);
  const list = (code: string) => (Array.isArray(answers[code]) ? answers[code] : []);
  const number = (code: string) => (text(code) === undefined ? null : Number(text(code)));
  const truth = (code: string) => (text(code) === undefined ? null : text(code) === 'YES');
  const told = (code: string) => text(code) ?? null;

  const onWorkdays = nightBetween(text('SLEEP_TIME'), text('WAKE_UP_TIME'));
  const onDaysOff = nightBetween(text('SLEEP_TIME_DAYS_OFF'), text('WAKE_UP_TIME_DAYS_OFF')) ?? onWorkdays;
  const active = number('MODERATE_VIGOROUS_ACTIVITIES');
  return {
    activity_level: active === null ? null : active >= 150 ? 'OPTIMAL' : active >= 75 ? 'MODERATE' : 'LOW',
    antibiotics: told('ANTIBIOTICS'),
    avg_sleep_time_min:
      onWorkdays === undefined || onDaysOff === undefined
        ? null
        : Math.round(((7 - DAYS_OFF) * onWorkdays + DAYS_OFF * onDaysOff) / 7),
    blood_pressure: told('BLOOD_PRESSURE'),
    blood_thinning_medication: truth('BLOOD_THINNING_MEDICATION'),
    bmi: number('BMI'),
    cholesterol_or_blood_fats_medication: list('CHOLESTEROL_OR_BLOOD_FATS_MEDICATION'),
    delivery_method: told('DELIVERY_METHOD'),
    diabetes_family_history: told('DIABETES_FAMILY_HISTORY'),
    diabetes_medication: truth('DIABETES_MEDICATION'),
    dog_or_cat_owner_status: told('DOG_OR_CAT_OWNER_STATUS'),
    ethnicities: list('ETHNICITIES'),
    feeding_method: told('FEEDING_METHOD'),
    generic_goal: told('GENERIC_GOAL'),
    gut_conditions: list('GUT_CONDITIONS'),
    heart_disease_family_history: told('HEART_DISEASE_FAMILY_HISTORY'),
    high_blood_pressure_medication: truth('HIGH_BLOOD_PRESSURE_MEDICATION'),
    hypercholesterolemia_or_hyperlipidemia: truth('HYPERCHOLESTEROLEMIA_OR_HYPERLIPIDEMIA'),
    living_area: told('LIVING_AREA'),
    menopause_status: told('MENOPAUSE_STATUS'),
    moderate_vigorous_activities_min: active,
    resistance_exercise_min: number('RESISTANCE_EXERCISE'),
    sitting_on_weekday_min: number('SITTING_ON_WEEKDAY'),
    smoking_status: told('SMOKING_STATUS'),
    specific_goal: told('SPECIFIC_GOAL'),
    stress_level: told('STRESS_LEVEL'),
    type_of_cardiovascular_disease: list('TYPE_OF_CARDIOVASCULAR_DISEASE'),
    type_of_diabetes: told('TYPE_OF_DIABETES'),
  };
}
