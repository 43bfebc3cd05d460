import type { BodyMeasurements } from '~/services/monolith/user-progress';

import { NO_ANSWER } from './questions';

export interface ReflectionForm {
  feelHungry: string;
  feelEnergetic: string;
  followKivsAdvise: string;
  easinessEatingKivWay: string;
  timesPoopToday: string;
  poopTypes: string[];
  /** Measurements are absent while the last ones aren't known, and null once the member has emptied the field. */
  currentWeight?: number | null;
  waistCircumference?: number | null;
  hipCircumference?: number | null;
}

export const initialFormValues: ReflectionForm = {
  feelHungry: NO_ANSWER,
  feelEnergetic: NO_ANSWER,
  followKivsAdvise: NO_ANSWER,
  easinessEatingKivWay: NO_ANSWER,
  timesPoopToday: NO_ANSWER,
  poopTypes: [],
};

/** How the form starts once the last measurements are there: they are no answer of today's. */
export const withMeasurements = (last: BodyMeasurements): ReflectionForm => ({
  ...initialFormValues,
  currentWeight: last.weight,
  waistCircumference: last.waist_circumference,
  hipCircumference: last.hip_circumference,
});

export const hasNumbers = ({ currentWeight, waistCircumference, hipCircumference }: ReflectionForm) =>
  ![currentWeight, waistCircumference, hipCircumference].some(Number.isNaN);

export const isComplete = (form: ReflectionForm) =>
  [form.feelHungry, form.feelEnergetic, form.followKivsAdvise, form.timesPoopToday].every(
    (answer) => answer !== NO_ANSWER,
  );

const unlessUnanswered = (answer: string) => (answer === NO_ANSWER ? undefined : answer);

/** As the service takes them. */
export const answersOf = (form: ReflectionForm) => ({
  energy: form.feelEnergetic,
  hunger: form.feelHungry,
  adherence: form.followKivsAdvise,
  easiness: unlessUnanswered(form.easinessEatingKivWay),
  poop_number: unlessUnanswered(form.timesPoopToday),
  poop_types: form.poopTypes,
  weight: form.currentWeight,
  waist_circumference: form.waistCircumference,
  hip_circumference: form.hipCircumference,
});
