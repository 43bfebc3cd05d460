import type { BodyMeasurements } from '~/services/monolith/user-progress';

import { NO_ANSWER } from './questions';

export interface ReflectionForm {
  feelHungry: string;
  feelEnergetic: string;
  followKivsAdvise: string;
  easinessEatingKivWay: string;
  timesPoopToday: string;
  poopTypes: string[];
  /**
   * The measurements are missing until the latest ones have loaded. They are `null` if the field is empty,
   * and `NaN` if the text isn't a number.
   */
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

/** Returns the form without answers, but with the latest measurements filled in. */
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

/** Returns the answers in the backend's format. */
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
