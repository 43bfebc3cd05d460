import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { navigationRef } from '~/utils/navigation';

import { EditExerciseInfoScreen } from './EditExerciseInfoScreen';

test('whoever leaves while their answers are saved is told that they are', async () => {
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
