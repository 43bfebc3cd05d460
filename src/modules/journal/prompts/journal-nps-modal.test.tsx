import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { subDays } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { askForReview } from '~/platform/app-store/review';
import { afterInteractions } from '~/platform/deferred-work';
import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { leaveAppModal, openAppModal } from '~/shared/app-modal/AppModalProvider';
import { createSetMeal } from '~/shared/test-programme/set-meals/log-set-meal';
import { onHideNotification, onShowNotification } from '~/store/slices/notifications';
import { setLogInAfterResults } from '~/store/slices/nps';
import {
  setSelectedSetMealBarcode,
  setSetMealQuantityEaten,
  setSetMealType,
  setTaskMeasurementTime,
} from '~/store/slices/task';

import { JournalNpsModal } from './JournalNpsModal';

jest.mock('~/platform/app-store/review', () => ({ askForReview: jest.fn(async () => undefined) }));

it.each([
  [9, true],
  [8, false],
])('asks for a rating after a meal; a rating of %i also asks for a review: %s', async (score, isAsked) => {
  const { store } = await startBackend('rosa');
  store.dispatch(setLogInAfterResults(subDays(new Date(), 10).toISOString()));
  await dispatchQuery(store.dispatch, journalApi.endpoints.getMealsForDate.initiate(new Date()));
  await openScreen({ store, name: 'JournalScreen', screen: JournalNpsModal });
  expect(screen.queryByRole('radio')).toBeNull();

  store.dispatch(setSetMealType('Lunch'));
  store.dispatch(setSelectedSetMealBarcode('MEAL-11'));
  store.dispatch(setSetMealQuantityEaten(1));
  store.dispatch(setTaskMeasurementTime(new Date().toISOString()));
  act(() => void store.dispatch(onShowNotification({ message: { body: 'Lunch has been added to diary' } })));
  await act(() => store.dispatch(createSetMeal()).unwrap());
  await act(() => new Promise<void>(afterInteractions));
  expect(screen.queryByRole('radio')).toBeNull();
  act(() => void store.dispatch(onHideNotification()));
  await screen.findByRole('radio', { name: String(score) });
  // The survey is hidden while the app celebrates a completed challenge.
  act(() => openAppModal({ type: 'GENERIC_MODAL', modalContent: { title: 'Well done', subtitle: '' } }));
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  act(leaveAppModal);
  fireEvent.click(await screen.findByRole('radio', { name: String(score) }));
  fireEvent.click(screen.getByRole('button', { name: 'Submit' }));
  if (!isAsked) fireEvent.click(await screen.findByRole('button', { name: /close/i }));
  await waitFor(() => expect(screen.queryByRole('radio')).toBeNull());
  expect(askForReview).toHaveBeenCalledTimes(isAsked ? 1 : 0);
});

afterEach(() => jest.mocked(askForReview).mockClear());
