import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { userHealthAssessmentEndpoints } from '~/services/user-health-assessment/endpoints';
import { createStore } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { EditExerciseInfoScreen } from './EditExerciseInfoScreen';

test('a message confirms that the answers were saved, even if the member has left the screen', async () => {
  const { store } = await startBackend('rosa');
  await openScreen({
    store,
    name: 'EditExerciseInfo',
    screen: EditExerciseInfoScreen,
    params: { editMode: 'edit' },
    cameFrom: 'FactorInfo',
    leadsTo: ['FactorInfo'],
  });
  for (const hours of await screen.findAllByRole('textbox', { name: 'Hours' })) {
    fireEvent.change(hours, { target: { value: '3' } });
  }
  fireEvent.click(screen.getByText('Update my information'));
  act(() => navigationRef.goBack());
  await waitFor(() =>
    expect(store.getState().notifications).toMatchObject({
      notification: { message: { body: 'Your information has been updated' } },
    }),
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe('FactorInfo');
});

test('saving an answer keeps changes that were made on another phone', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { store } = await startBackend('rosa');
  const { getQuestions, setQuestions } = userHealthAssessmentEndpoints.endpoints;
  const sitting = { id: 'SITTING_ON_WEEKDAY', answer: '660' } as const;
  await store.dispatch(getQuestions.initiate()).unwrap();
  await createStore()
    .dispatch(setQuestions.initiate({ questions: [sitting] }))
    .unwrap();

  await openScreen({
    store,
    name: 'EditExerciseInfo',
    screen: EditExerciseInfoScreen,
    cameFrom: 'FactorInfo',
    leadsTo: ['FactorInfo'],
  });
  await screen.findByDisplayValue('11');
  fireEvent.change(screen.getAllByRole('textbox', { name: 'Hours' })[0]!, { target: { value: '3' } });
  // The updated assessment never arrives. The screen must close anyway, because the answers are saved.
  const hearAgain = leaveUnanswered(({ url }) => url.includes('/assessment/mapped'));
  fireEvent.click(screen.getByText('Update my information'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('FactorInfo'));
  hearAgain();
  const stored = await store.dispatch(getQuestions.initiate(undefined, { forceRefetch: true })).unwrap();
  expect(stored).toEqual(
    expect.arrayContaining([sitting, { id: 'MODERATE_VIGOROUS_ACTIVITIES', answer: '180' }]),
  );
  jest.useRealTimers();
});
