import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';

import { collection } from './collection.ts';
import type { Database } from './database.ts';
import type { ParticipantEvent } from './participant-events.ts';

/** What members told about their health and habits: times as "HH:mm", durations in minutes, all else in codes. */
export interface HealthAnswers {
  id: string;
  username: string;
  answers: Record<string, string | string[]>;
}

export const healthAnswers = collection<HealthAnswers>('health_answers', ['username']);

/** What came last by a form in a member’s name. Anybody could send it: it counts once that member, signed in, tells so. */
export const formAnswers = collection<HealthAnswers>('form_answers');

const healthSurveys: readonly string[] = [
  ParticipantEventKey.TaskCompleteHealthAssessment,
  ParticipantEventKey.SurveyCompleteAdvancedHealthAssessment,
  ParticipantEventKey.RetestHealthAssessmentSurvey,
];

export function keepFormAnswers(database: Database, { username, event_type }: ParticipantEvent): void {
  const sent = healthSurveys.includes(event_type) && formAnswers(database).get(username);
  if (!sent) return;
  const answers = { ...healthAnswers(database).get(username)?.answers, ...sent.answers };
  healthAnswers(database).save({ ...sent, answers });
  formAnswers(database).remove({ id: username });
}

export function addSampleHealthAnswers(database: Database, username: string): void {
  const answers = {
    SLEEP_TIME: '23:00',
    WAKE_UP_TIME: '06:45',
    SLEEP_TIME_DAYS_OFF: '23:45',
    WAKE_UP_TIME_DAYS_OFF: '08:30',
    MODERATE_VIGOROUS_ACTIVITIES: '120',
    RESISTANCE_EXERCISE: '40',
    SITTING_ON_WEEKDAY: '420',
    ANTIBIOTICS: 'NO',
    BLOOD_PRESSURE: 'NORMAL',
    BMI: '25.6',
    DELIVERY_METHOD: 'VAGINALLY',
    DIABETES_FAMILY_HISTORY: 'YES',
    DOG_OR_CAT_OWNER_STATUS: 'CURRENT',
    ETHNICITIES: ['WHITE'],
    FEEDING_METHOD: 'MIXED',
    GUT_CONDITIONS: ['ABDOMINAL_BLOATING_AND_DISTENSION'],
    HEART_DISEASE_FAMILY_HISTORY: 'NO',
    LIVING_AREA: 'SUBURBS',
    MENOPAUSE_STATUS: 'PRE',
    SMOKING_STATUS: 'NEVER',
    STRESS_LEVEL: 'MODERATE',
    TYPE_OF_DIABETES: 'NONE',
  };
  healthAnswers(database).save({ id: username, username, answers });
}
