import { addDays, max, min } from 'date-fns';

import { mealContainsKivFood } from '~/domain/set-meals/logged-set-meals';
import type { BloodSpotCard } from '~/domain/test-programme/blood-tests-of-day';
import { showAlert } from '~/platform/dialogs';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { extractErrorMessage } from '~/services/base/fetch-error';
import { journalApi } from '~/services/journal/endpoints';
import type { ServerMeal } from '~/services/journal/types';
import { taskApi } from '~/services/monolith/blood-spot-cards';
import type { useMessage } from '~/shared/messages/use-message';
import { updateBloodSpotMeasurementTime } from '~/shared/test-programme/blood-spot-cards';
import { createTaskThunk } from '~/shared/test-programme/create-task-thunk';
import { updateSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import type { AppDispatch } from '~/store/store';
import { newDateWithArgs } from '~/utils/dates';
import { getTimeZone } from '~/utils/time-zone';

interface SpecialTasks {
  completedBloodSpotCards: BloodSpotCard[];
  completedSetMeals: ServerMeal[];
}

const DAYS_OF_TEST = 14;

/** Returns all blood tests that the member has logged, and the set meals since `startDate`. */
export async function findSpecialTasks(dispatch: AppDispatch, startDate: Date): Promise<SpecialTasks> {
  const { getBloodSpotCards } = taskApi.endpoints;
  const { getMealsForDateRange } = journalApi.endpoints;
  const now = new Date();
  // If the test was moved into the future, its meals are in the future, too.
  const span = { from: min([startDate, now]), to: addDays(max([startDate, now]), DAYS_OF_TEST) };
  const [cards, meals] = await Promise.all([
    dispatchQuery(dispatch, getBloodSpotCards.initiate(undefined, { forceRefetch: true })),
    dispatchQuery(dispatch, getMealsForDateRange.initiate(span, { forceRefetch: true })),
  ]);
  return { completedBloodSpotCards: cards, completedSetMeals: meals.filter(mealContainsKivFood) };
}

interface Shift extends SpecialTasks {
  dispatch: AppDispatch;
  showToast: ReturnType<typeof useMessage>['showToast'];
  /** In days. If negative, the tasks move to an earlier day. */
  diff: number;
}

/**
 * Asks whether to move the tasks, and returns the answer. If a task can't be moved, shows an error. Tasks
 * that have already moved stay moved.
 */
export const askToShiftSpecialTasks = (shift: Shift): Promise<boolean> =>
  new Promise((resolve) => {
    const { diff } = shift;
    showAlert({
      title: 'Recommendation',
      message: [
        `Would you like to shift the following tasks ${diff < 0 ? 'backwards' : 'forwards'} ${Math.abs(diff)} days?`,
        '',
        '- blood spot cards',
        '- muffins (set meals)',
      ].join('\n'),
      buttons: [
        { text: 'Okay', onPress: () => void shiftSpecialTasks(shift).then(() => resolve(true)) },
        { text: 'Cancel', onPress: () => resolve(false), isDestructive: true },
      ],
      isCancelable: false,
    });
  });

async function shiftSpecialTasks(shift: Shift) {
  const { dispatch, showToast, diff, completedBloodSpotCards: cards, completedSetMeals: setMeals } = shift;
  try {
    await dispatch(shiftMuffinSetMealDate({ diff, setMeals })).unwrap();
    await dispatch(shiftBloodSpotCardDate({ diff, cards })).unwrap();
  } catch (failure) {
    showToast(extractErrorMessage(failure));
  }
}

/** Returns the same time of day, `diff` days later. */
const shiftTime = (time: string, diff: number) => addDays(newDateWithArgs(time), diff).toISOString();

const shiftMuffinSetMealDate = createTaskThunk(
  'dev/shiftMuffinSetMealDate',
  async ({ diff, setMeals }: { diff: number; setMeals: ServerMeal[] }, { dispatch }) => {
    for (const meal of setMeals) {
      const selectedMeasurementTime = shiftTime(meal.start_at, diff);
      await dispatch(updateSetMeal({ setMealToEdit: meal, selectedMeasurementTime })).unwrap();
    }
    return true;
  },
);

const shiftBloodSpotCardDate = createTaskThunk(
  'dev/shiftBloodSpotCardDate',
  async ({ diff, cards }: { diff: number; cards: BloodSpotCard[] }, { dispatch }) => {
    for (const card of cards) {
      const measured_at = shiftTime(card.measured_at, diff);
      const dto = { ...card, measured_at, measured_at_tz: getTimeZone() };
      await dispatch(updateBloodSpotMeasurementTime({ dto })).unwrap();
    }
    return true;
  },
);
