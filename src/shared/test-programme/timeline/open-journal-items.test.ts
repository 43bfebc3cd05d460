import { waitFor } from '@testing-library/react';
import { addDays, addHours, addMinutes, isToday, startOfToday, subDays } from 'date-fns';
import { leaveUnanswered, startBackend } from 'test/backend';

import { analyticsService } from '~/analytics/classic/analytics-service';
import type { PlainMeal } from '~/domain/meal/meal';
import type { SetMealConfig } from '~/domain/set-meals/set-meal-config';
import type { MemberProfile } from '~/domain/test-programme/member';
import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { journalApi } from '~/services/journal/endpoints';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import type { ServerMeal } from '~/services/journal/types';
import { setUser } from '~/store/slices/auth';
import { setTimelineContent } from '~/store/slices/content';
import { ParticipantEventSelectors } from '~/store/slices/journal';
import { setScannedBloodSpotBarcode, setSelectedSetMealBarcode } from '~/store/slices/task';
import { getLocalDateFromDate } from '~/utils/dates';
import { navigationRef } from '~/utils/navigation';

import { openDueBloodTest, openSetMeal, openTaskOrLesson } from './open-journal-items';

const today = startOfToday();
const date = getLocalDateFromDate(today);
const breakfast: SetMealConfig = {
  date,
  set_meal_type: 'b',
  set_meal_context_type: 'BREAKFAST_0',
  fasting_period: 240,
};
const member = {
  username: 'paula',
  studies: [
    { study: 'PRODUCT1_P3', start_at: getLocalDateFromDate(subDays(today, 1)), set_meals: [breakfast] },
  ],
} as unknown as MemberProfile;

const item = (key: string, more: Partial<TimelineContentItem>): TimelineContentItem => ({
  id: key,
  name: key,
  contentType: 'lesson',
  eventType: { key },
  icon: { url: '' },
  ...more,
});

const content = [
  item('CGM_SCAN_INITIAL', { contentType: 'task' }),
  item('TIME_YOUR_GUT_TRANSIT', { contentType: 'task' }),
  item('SELECT_START_DATE', { contentType: 'task' }),
  item('NEW_TASK', { contentType: 'task' }),
  item('FORM', { typeformId: '7' }),
  item('ARTICLE', { url: 'https://kiv.test/article' }),
  item('PAGE', { contentType: 'page', url: 'https://kiv.test/page' }),
  item('EMPTY', {}),
];

async function start() {
  const { store } = await startBackend('paula');
  store.dispatch(setUser(member));
  store.dispatch(setTimelineContent(content));
  const opened: unknown[] = [];
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => void opened.push(action));
  jest
    .spyOn(navigationRef, 'navigate')
    .mockImplementation(((name: string) => void opened.push(name)) as never);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [{ key: 'tabs' }] } as never);
  jest.spyOn(window, 'open').mockReturnValue(null);
  const track = jest.spyOn(analyticsService, 'track');
  const tracked = () => track.mock.calls.splice(0).map(([event]) => event);
  const events = () => ParticipantEventSelectors.selectAll(store.getState());
  return { store, opened, tracked, events };
}
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('opens tasks in their screens, and shows a message if a task has none', async () => {
  const { store, opened, tracked } = await start();
  store.dispatch(openTaskOrLesson('CGM_SCAN_INITIAL', 'journal', today));
  store.dispatch(openTaskOrLesson('TIME_YOUR_GUT_TRANSIT', 'journal', today));
  expect(opened).toMatchObject([
    { type: 'PUSH', payload: { name: 'TestBloodSugarSensor' } },
    { type: 'NAVIGATE', payload: { name: 'TimeGutTransitTime' } },
  ]);
  expect(tracked()).toContainEqual({ type: 'task_selected', task: 'CGM_SCAN_INITIAL', source: 'journal' });

  store.dispatch(openTaskOrLesson('NEW_TASK', 'journal', today));
  expect(opened).toHaveLength(2);
  expect(store.getState().notifications).toMatchObject({
    notification: { message: { title: 'Oops. This task is not available right now.' } },
  });
  expect(() => store.dispatch(openTaskOrLesson('UNKNOWN', 'journal', today))).toThrow(/UNKNOWN/);
  expect(() => store.dispatch(openTaskOrLesson('EMPTY', 'journal', today))).toThrow(/EMPTY/);
});

it.each([
  ['the sensor is on', 'SETUP_GLUCOSE_MONITOR'],
  ['the blood sample is sent', 'RETURN_BLOOD_SAMPLES'],
])('offers another test day until %s, and then only shows the chosen one', async (_, event_type) => {
  const { store, opened } = await start();
  const openDay = () => store.dispatch(openTaskOrLesson('SELECT_START_DATE', 'journal', today));
  openDay();
  await store.dispatch(submitParticipantEvent({ event_type }));
  openDay();
  const names = ['PickStartDate', 'SelectStudyStartDate'];
  expect(opened).toMatchObject(names.map((name) => ({ payload: { name } })));
});

it('an article that is opened twice for a day is recorded once, for that day', async () => {
  const { store, opened, events } = await start();
  const yesterday = subDays(today, 1);
  store.dispatch(openTaskOrLesson('FORM', 'journal', yesterday));
  expect(opened).toMatchObject([{ payload: { name: 'Lesson', params: { participantEventKey: 'FORM' } } }]);

  store.dispatch(openTaskOrLesson('ARTICLE', 'journal', yesterday));
  store.dispatch(openTaskOrLesson('ARTICLE', 'journal', yesterday));
  await waitFor(() => expect(events()).not.toEqual([]));
  store.dispatch(openTaskOrLesson('ARTICLE', 'journal', yesterday));
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(events()).toHaveLength(1);
  expect(getLocalDateFromDate(new Date(events()[0]!.measured_at))).toBe(getLocalDateFromDate(yesterday));
});

it('a task on a web page counts as done if it is opened on its day, but not before', async () => {
  const { store, events } = await start();
  store.dispatch(openTaskOrLesson('PAGE', 'journal', addDays(today, 1)));
  store.dispatch(openTaskOrLesson('PAGE', 'journal', today));
  await waitFor(() => expect(events()).not.toEqual([]));
  expect(events().map(({ measured_at }) => isToday(measured_at))).toEqual([true]);
});

it('a link opens a set meal by its type, unless the new sensor isn’t ready', async () => {
  jest.useFakeTimers({ now: addHours(today, 9), advanceTimers: true });
  const { store, opened } = await start();
  store.dispatch(setSelectedSetMealBarcode('LEFT-OVER'));
  await store.dispatch(openSetMeal('Lunch', today));
  expect(opened).toEqual([]);
  await store.dispatch(openSetMeal('Breakfast', today));
  expect(opened).toEqual(['SetMealStart']);
  expect(store.getState().task).toEqual({ setMealType: 'Breakfast', setMealConfig: breakfast });

  const measured_at = addHours(today, 7).toISOString();
  await store.dispatch(submitParticipantEvent({ event_type: 'BOX_SCANNED', measured_at }));
  await store.dispatch(submitParticipantEvent({ event_type: 'SETUP_GLUCOSE_MONITOR', measured_at }));
  await store.dispatch(openSetMeal('Breakfast', today));
  expect(opened).toEqual(['SetMealStart']);
  const { calibrationWarningModalTime } = store.getState().journal;
  expect(calibrationWarningModalTime).toBeTruthy();

  // Once the test breakfast has been eaten, lunch doesn't wait for the sensor.
  const muffins = { meal_type: 'Breakfast', dishes: [{ servings: [{ food: { brand_name: 'Kiv' } }] }] };
  await store.dispatch(
    journalApi.util.upsertQueryData('getMealsForDate', today, [muffins] as unknown as ServerMeal[]),
  );
  // Meals that are already loaded are used even while they are being loaded again.
  const hearAgain = leaveUnanswered();
  void store.dispatch(journalApi.endpoints.getMealsForDate.initiate(today, { forceRefetch: true }));
  await store.dispatch(openSetMeal('Lunch', today, { setMealConfig: breakfast }));
  expect(opened.splice(1)).toEqual(['SetMealStart']);
  hearAgain();

  // A logged meal can always be corrected. On the day before the test, the sensor still has the night to get
  // ready.
  const openTomorrows = () => store.dispatch(openSetMeal('Breakfast', today, { setMealConfig: breakfast }));
  await store.dispatch(openSetMeal('Breakfast', today, { setMealToEdit: { id: 'eaten' } as PlainMeal }));
  const studies = [{ ...member.studies[0]!, start_at: date }];
  store.dispatch(setUser({ ...member, studies }));
  await openTomorrows();
  expect(opened).toEqual(['SetMealStart', 'SetMealStart', 'SetMealStart']);
});

it('a reminder opens the blood test that fell due last, without data from another test', async () => {
  const { store, opened } = await start();
  const bloodTest = (time_after_breakfast: number, blood_test_type: string) => ({
    date,
    time_after_breakfast,
    blood_test_type,
  });
  const blood_tests = [bloodTest(360, 'TASSO'), bloodTest(0, 'NIGHTINGALE')];
  store.dispatch(setUser({ ...member, studies: [{ ...member.studies[0], blood_tests }] } as MemberProfile));
  store.dispatch(setScannedBloodSpotBarcode('LEFT-OVER'));

  await store.dispatch(openDueBloodTest());
  expect(opened).toMatchObject([{ payload: { name: 'DoYourBloodTest' } }]);
  expect(store.getState().task).toEqual({
    selectedBloodTest: {
      timeAfterBreakfast: 0,
      bloodTestType: 'NIGHTINGALE',
      openedFor: date,
    },
  });

  // Just after midnight, blood tests of the test day are still due.
  jest.useFakeTimers({ now: addMinutes(today, 24 * 60 + 7), advanceTimers: true });
  await store.dispatch(openDueBloodTest());
  expect(opened).toHaveLength(2);
  expect(store.getState().task.selectedBloodTest?.openedFor).toBe(date);
});
