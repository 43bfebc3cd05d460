import { act, renderHook, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {
  addHours,
  addMinutes,
  startOfToday,
  startOfYesterday,
  subDays,
  subHours,
  subMinutes,
} from 'date-fns';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import type { MealType } from '~/domain/meal/meal-type';
import { readTimelinePages } from '~/domain/test-programme/timeline-pages';
import { getParticipantEvents, submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { useTypicalDietDays } from '~/shared/diary/use-typical-diet-days';
import { reloadProfile } from '~/shared/member/member-thunks';
import { useMissingSpecimens } from '~/shared/results/use-missing-specimens';
import { useShouldShowResultsTimeline } from '~/shared/results/use-should-show-results-timeline';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';
import { navigationRef } from '~/utils/navigation';

import { completeBloodSpotCard } from '../blood-spot-cards';
import { useBloodTestReminderInputs } from '../reminders/use-reminder-inputs';
import { createSetMeal } from '../set-meals/log-set-meal';
import { TimelineScheduler } from './TimelineScheduler';
import { useTodoItems } from './use-todo-items';

const content = readTimelinePages({ cms: '', helpCentre: '' }).flat();

type Kit = Exclude<Parameters<typeof startBackend>[0], string>['study'];

/** Opens the to-do list of a day. Without `study`, the member has a kit with a blood-collection device. */
async function openList(studyDay: number, day = startOfToday(), study?: Kit) {
  const { store } = await startBackend({
    username: 'sam',
    firstName: 'Sam',
    about: '',
    role: 'PREMIUM',
    studyDay,
    events: ['BOX_SCANNED', 'SELECT_START_DATE'],
    study,
  });
  const { dispatch } = store;
  await dispatch(reloadProfile()).unwrap();
  await dispatch(getParticipantEvents()).unwrap();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <TimelineScheduler />
      <DialogHost />
      {children}
    </Provider>
  );
  const { result } = renderHook(
    () => ({
      todo: useTodoItems(day, content),
      reminders: useBloodTestReminderInputs(),
      afterTest: {
        missingSpecimens: useMissingSpecimens(),
        hasResultsTimeline: useShouldShowResultsTimeline(),
        typicalDietDays: useTypicalDietDays(),
      },
    }),
    { wrapper },
  );
  const items = () => result.current.todo.currentData ?? [];
  await waitFor(() => expect(items()).not.toEqual([]));
  return {
    dispatch,
    eat: async (meal: MealType, time: Date) => {
      dispatch(setSetMealType(meal));
      dispatch(setSelectedSetMealBarcode('MEAL-66'));
      dispatch(setSetMealQuantityEaten(1));
      dispatch(setTaskMeasurementTime(time.toISOString()));
      await act(() => dispatch(createSetMeal()).unwrap());
    },
    reminders: () => result.current.reminders,
    afterTest: () => result.current.afterTest,
    list: () => items().map((item) => `${item.title}: ${item.descriptor[1]}`),
    press: (title: string) =>
      act(() =>
        items()
          .find((item) => item.title === title)!
          .onPress(),
      ),
  };
}

const NINE = addHours(startOfToday(), 9);

beforeEach(() => {
  jest.useFakeTimers({ now: NINE, advanceTimers: true });
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [] } as never);
});
afterEach(() => jest.useRealTimers());

test('a missed test meal or blood test can be logged on a later day, but not done', async () => {
  const { press } = await openList(2, startOfYesterday());
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
  const answer = (text: string) => userEvent.click(screen.getByText(text));
  for (const [title, name] of [
    ['Eat & log your breakfast cookies', 'Breakfast Cookies'],
    ['Do your blood test', 'Do your blood test'],
  ] as const) {
    press(title);
    screen.getByText(name);
    screen.getByText(/^Did you do this on \w+day \d+ \w+\?$/);
    await answer('No');
    screen.getByText('Your test day is over.');
    await answer('Close');
  }
  press('Fast for 4 hours');
  screen.getByText('Your test day is over.');
  await answer('Close');

  press('Eat & log your lunch cookies');
  await answer('Yes');
  await waitFor(() => expect(navigate.mock.calls).toEqual([['SetMealScanner']]));

  // The tube may be in the post, so the member doesn't have to scan it.
  const go = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
  press('Do your blood test');
  await answer('Yes');
  expect(go.mock.lastCall).toMatchObject([{ payload: { name: 'BloodTestMeasurementTimePicker' } }]);
});

test('a member whose sensor is ready too late for the test breakfast needs another test day', async () => {
  const { dispatch, list, press, reminders } = await openList(1, startOfToday(), {
    type: 'PRODUCT1_P3',
    cohort: 'LL',
    sensor: 'LIBRE_3',
    bloodTests: ['NIGHTINGALE'],
  });
  expect(list()).toContain('Fast for 4 hours: After breakfast');
  jest.setSystemTime(subHours(NINE, 2));
  press('Eat & log your breakfast cookies');
  await screen.findByText('First, put on your sensor and log it.');
  await userEvent.click(screen.getByText('Close'));
  jest.setSystemTime(NINE);

  // The sensor may be on since last night, but not logged.
  const logItFirst = 'Sensor already on? Log it. If not, choose another day';
  expect(list()).toContain(`Eat & log your breakfast cookies: ${logItFirst}`);
  press('Eat & log your breakfast cookies');
  await screen.findByText(logItFirst);
  const go = jest.spyOn(navigationRef, 'dispatch').mockReturnValue();
  await userEvent.click(screen.getByText('Choose another day'));
  expect(go.mock.lastCall).toMatchObject([{ payload: { name: 'PickStartDate' } }]);
  // Once the sensor is logged, the member can't choose another day.
  await press('Apply your blood sugar sensor');
  await userEvent.click(await screen.findByText('My sensor is on'));
  expect(go.mock.lastCall).toMatchObject([{ payload: { name: 'ApplyBloodSugarSensor' } }]);
  await waitFor(() => expect(reminders()).toHaveLength(1));

  await act(() => dispatch(submitParticipantEvent({ event_type: 'SETUP_GLUCOSE_MONITOR' })));
  await waitFor(() => expect(list()).toContain('Eat & log your breakfast cookies: Not today: contact us'));
  expect(list().join()).not.toMatch(/fast for|lunch|blood test/i);
  expect(reminders()).toEqual([]);
  press('Eat & log your breakfast cookies');
  await screen.findByText(/eat as usual today and contact us/);

  // A member who has already eaten the test breakfast can log it.
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
  await userEvent.click(screen.getByText('I’ve already eaten the test meal'));
  await waitFor(() => expect(navigate.mock.lastCall).toEqual(['SetMealScanner']));
});

test('a member who took blood is asked to return it, and not to prepare for the blood test', async () => {
  const prepare = 'Prepare for your blood test: 1 hour after lunch';
  const missed = await openList(2);
  expect(missed.list().join()).toContain('Return your stool sample');
  expect(missed.list().join()).not.toContain('Return your blood samples');
  const withCard = await openList(2, startOfToday(), { bloodTests: ['DBS'] });
  expect(withCard.list().join()).toContain('Return your blood samples');

  const { dispatch, list } = await openList(1);
  await waitFor(() => expect(list()).toContain(prepare));
  // This sample belongs to an earlier test day.
  const measured_at = subDays(NINE, 9).toISOString();
  await act(() => dispatch(submitParticipantEvent({ event_type: 'RETURN_BLOOD_SAMPLES', measured_at })));
  const dto = {
    measured_at: NINE.toISOString(),
    measured_at_tz: 'UTC',
    blood_spot_card_type: 360,
    blood_test_type: 'TASSO',
  } as const;
  await act(() => dispatch(completeBloodSpotCard({ dto })).unwrap());
  await waitFor(() => expect(list()).not.toContain(prepare));
  expect(list().join()).toContain('Return your blood samples');

  // The task stays in the evening, even if no meal is logged.
  jest.setSystemTime(addHours(NINE, 10));
  await act(() => dispatch(submitParticipantEvent({ event_type: 'SETUP_STOOL_SAMPLE' })));
  expect(list().join()).toContain('Return your blood samples');
});

test('after midnight, the blood test is still to do, and the results timeline and diet days haven’t begun', async () => {
  jest.setSystemTime(addMinutes(startOfToday(), 4));
  const { eat, list, afterTest } = await openList(2);
  await eat('Breakfast', subMinutes(startOfToday(), 391));
  await eat('Lunch', subMinutes(startOfToday(), 128));
  await waitFor(() => expect(list()).toContain('Do your blood test: 12 minutes overdue'));
  expect(afterTest()).toEqual({ missingSpecimens: [], hasResultsTimeline: false, typicalDietDays: 0 });
});

test('two days after the test, only members who ate the cookies are asked to time their gut transit', async () => {
  const { eat, list } = await openList(3);
  expect(list().join()).not.toContain('Time your gut transit');
  await eat('Breakfast', subDays(NINE, 2));
  await waitFor(() => expect(list()).toContain('Time your gut transit: Overdue'));
});
