import { addDays, startOfToday } from 'date-fns';

import type { ServerMeal } from '~/services/journal/types';
import { findBlockAndDay } from '~/domain/test-programme/block-days';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { findEvent } from '~/domain/test-programme/participant-events';
import { findSensorReadyTime } from '~/domain/test-programme/sensor';
import { getValidEvents } from '~/domain/test-programme/valid-events';
import { CgmSensorType } from '~/domain/test-programme/study';
import { getTaskKeysOnDate } from '~/domain/test-programme/tasks-of-day';
import { calculateBloodSugarReminderInputs } from '~/notifications/blood-sugar-reminders';
import { calculateBloodTestReminderInputs } from '~/notifications/blood-test-reminders';
import { calculateDailyReminderInputs } from '~/notifications/daily-reminders';
import { calculateScanReminderInputs } from '~/notifications/scan-reminders';
import { calculateCheckLibre3SensorReminderInputs } from '~/notifications/sensor-reminders';
import { calculateSetMealReminderInputs } from '~/notifications/set-meal-reminders';
import { calculateTaskAbsoluteReminderInputs } from '~/notifications/task-absolute-reminders';
import { calculateTaskRelativeReminderInputs } from '~/notifications/task-relative-reminders';
import { useGetBloodSpotCardsQuery } from '~/services/monolith/blood-spot-cards';
import { useGetLatestTestConfigQuery } from '~/services/testing-cycle/endpoints';
import {
  selectBloodTests,
  selectCgmSensorType,
  selectHasTassoDevice,
  selectIsCookiesSetMeal,
  usePrimaryStudy,
  useStudyStartDate,
} from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

import { useMemberProgramme } from '../member-programme';
import { useIsTestPutOff, useMealsOfTest } from '../test-stage';
import { useHasCgmSensor } from '../use-has-cgm-sensor';
import { useIsSensorOn } from '../use-is-sensor-on';
import { useParticipantEvents } from '../use-participant-events';

// Each hook returns the reminders of one kind. `undefined` leaves the scheduled reminders as they are.

const DAYS_AHEAD = 6;

const useSensorReadyTime = () => findSensorReadyTime(useParticipantEvents().completedEvents);

/** Meals that show in the blood sugar curve. Without a sensor, there are none. */
const useMealsInCurve = (meals: readonly ServerMeal[] | undefined) => (useIsSensorOn() ? meals : meals && []);

const useHasLibre3 = () => useAppSelector(selectCgmSensorType) === CgmSensorType.LIBRE_3;

export function useBloodTestReminderInputs() {
  const { data: cards } = useGetBloodSpotCardsQuery();
  const bloodTests = useAppSelector(selectBloodTests) ?? [];
  const events = getValidEvents(useMemberProgramme(), startOfToday());
  const isSampleSent = findEvent(events, ParticipantEventKey.TaskReturnBloodSample) !== undefined;
  const hasSampleToSend = useAppSelector(selectHasTassoDevice) && !isSampleSent;
  const meals = useMealsOfTest();
  if (useIsTestPutOff()) return [];
  // Without the cards, the member might be reminded of a blood test that they have done.
  if (!meals || (!cards && bloodTests.length > 0)) return undefined;
  return calculateBloodTestReminderInputs(meals, bloodTests, cards ?? [], hasSampleToSend);
}

export const useDailyReminderInputs = () =>
  calculateDailyReminderInputs(useStudyStartDate(), usePrimaryStudy()?.cohort, useIsSensorOn());

export function useScanReminderInputs() {
  const cohort = usePrimaryStudy()?.cohort;
  const hasLibre3 = useHasLibre3();
  const meals = useMealsInCurve(useMealsOfTest());
  return meals && calculateScanReminderInputs(cohort, meals, hasLibre3);
}

export function useSetMealReminderInputs() {
  const setMeals = usePrimaryStudy()?.set_meals ?? [];
  const isCookiesSetMeal = useAppSelector(selectIsCookiesSetMeal);
  const programme = useMemberProgramme();
  const hasSensor = useHasCgmSensor();
  const meals = useMealsOfTest();
  if (useIsTestPutOff()) return [];
  if (!meals) return undefined;
  const member = { programme, hasSensor };
  return calculateSetMealReminderInputs(programme.studyStart, setMeals, meals, isCookiesSetMeal, member);
}

export function useTaskAbsoluteReminderInputs() {
  const programme = useMemberProgramme();
  // Until the tests are loaded, the reminders of a planned retest stay as they are.
  const areTestsKnown = useGetLatestTestConfigQuery().data !== undefined;
  const today = startOfToday();
  const days = Array.from({ length: DAYS_AHEAD }, (_, index) => addDays(today, index));
  const sensorReadyAt = useSensorReadyTime();
  if (!areTestsKnown) return undefined;
  return calculateTaskAbsoluteReminderInputs(
    days.map((day) => [day, getTaskKeysOnDate(programme, day).incomplete]),
    sensorReadyAt,
  );
}

export const useTaskRelativeReminderInputs = () =>
  calculateTaskRelativeReminderInputs(useParticipantEvents().completedEvents);

export function useCheckLibre3SensorReminderInputs() {
  const { completedEvents } = useParticipantEvents();
  const { TaskApplyBloodSugarSensor, TaskCheckBloodSugarSensor } = ParticipantEventKey;
  const sensorTasks: readonly string[] = [TaskApplyBloodSugarSensor, TaskCheckBloodSugarSensor];
  const last = completedEvents.find(({ event_type }) => sensorTasks.includes(event_type));
  const isToCheck = last?.event_type === TaskApplyBloodSugarSensor;
  return calculateCheckLibre3SensorReminderInputs(useHasLibre3(), isToCheck ? last : undefined);
}

export function useBloodSugarReminderInputs() {
  const programme = useMemberProgramme();
  const hasLibre3 = useHasLibre3();
  const breakfastTime = usePrimaryStudy()?.breakfast_time;
  const todaysMeals = useMealsInCurve(useMealsOfTest());
  if (!todaysMeals) return undefined;
  const { studyStart } = programme;
  return calculateBloodSugarReminderInputs({
    hasLibre3,
    studyStart,
    today: findBlockAndDay(programme),
    breakfastTime,
    todaysMeals,
  });
}
