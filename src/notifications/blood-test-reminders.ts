import { addMinutes, isBefore, isSameDay, set, subMinutes } from 'date-fns';

import {
  bloodDependentMealType,
  bloodMinutesFromDependentMealType,
} from '~/domain/set-meals/blood-test-times';
import type { LoggedMeal } from '~/domain/set-meals/logged-set-meals';
import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { BloodTestType, type StudyBloodTest } from '~/domain/test-programme/study';
import { isOnTestDay } from '~/domain/test-programme/test-day';
import { newDateWithArgs } from '~/utils/dates';
import { PrettyDisplayTime } from '~/utils/display-time';

import { calculateSetMealRelativeDueDate } from './due-dates';
import { remindAt, remindOfEach } from './remind';
import { getReminderContent } from './reminder-content';

type RecordedTest = Pick<BloodSpotCard, 'measured_at' | 'blood_spot_card_type'>;

const diary = { path: 'open-screen', screen_name: 'JournalScreen' } as const;
const returnSample = {
  path: 'open-timeline-task',
  event_key: ParticipantEventKey.TaskReturnBloodSample,
} as const;

/**
 * Returns reminders before and after each blood test that isn't logged yet, and to send the samples. Most
 * blood tests follow a set meal, so they have no reminders until it is logged.
 */
export function calculateBloodTestReminderInputs(
  todaysMeals: readonly LoggedMeal[],
  bloodTests: readonly StudyBloodTest[],
  cards: readonly RecordedTest[],
  hasSampleToSend: boolean,
) {
  return remindOfEach(bloodTests, ({ date, time_after_breakfast: time, blood_test_type }) => {
    const day = newDateWithArgs(date);
    const isDone = cards.some(
      (card) => card.blood_spot_card_type === time && isOnTestDay(day, card.measured_at),
    );
    const mealType = bloodDependentMealType(time);
    const atFour = set(day, { hours: 16, minutes: 0 });
    const sendOff = hasSampleToSend
      ? [remindAt(atFour, getReminderContent('blood-test-return-sample-reminder'), returnSample)]
      : [];
    if (isDone) return mealType ? sendOff : [];
    if (!mealType) {
      // The research blood test needs an empty stomach.
      const hasEaten = todaysMeals.some(({ start_at }) => isSameDay(newDateWithArgs(start_at), day));
      if (blood_test_type !== BloodTestType.NIGHTINGALE || hasEaten) return [];
      const due = set(day, { hours: 9, minutes: 15 });
      const content = getReminderContent('blood-test-nightingale', { dueTime: PrettyDisplayTime(due) });
      return [remindAt(due, content, diary)];
    }
    const minutes = bloodMinutesFromDependentMealType(time);
    const due = calculateSetMealRelativeDueDate(day, minutes, mealType, todaysMeals);
    if (!due) return [];
    const dueTime = PrettyDisplayTime(due);
    return [
      remindAt(subMinutes(due, 20), getReminderContent('blood-test-reminder-before', { dueTime }), diary),
      remindAt(addMinutes(due, 15), getReminderContent('blood-test-reminder-after', { dueTime }), {
        path: 'open-do-blood-test',
      }),
      // If the blood test is due after four o'clock, there is nothing to send at that time.
      ...(isBefore(due, atFour) ? sendOff : []),
    ];
  });
}
