import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { afterInteractions } from '~/platform/deferred-work';
import {
  onDateTimeSelected,
  onMealTypeSelected,
  resetMealLoggingExceptTiming,
} from '~/store/slices/meal-logging';
import { navigationRef } from '~/utils/navigation';

import { StartMealSearchScreen } from '../StartMealSearchScreen';

const mockPhoto = {
  uri: 'http://localhost/cms/pictures/pre-defined-meals/oatmeal.jpeg',
  exif: { DateTimeOriginal: '2025:03:03 07:30:00' },
};
// The real function draws on a canvas, which tests don't have.
jest.mock('~/platform/images/compress-photo', () => ({ compressPhoto: async (uri: string) => uri }));
jest.mock('~/platform/photo-library', () => ({
  usePhotoLibraryPermission: () => ({ request: async () => 'granted' }),
  pickPhoto: async () => mockPhoto,
}));

test('discarding the meal of an older photo restores the time that was chosen before', async () => {
  const { store } = await startBackend('rosa');
  const dinner = { start_at: new Date().toISOString(), meal_type: 'Dinner' };
  store.dispatch(onDateTimeSelected(dinner.start_at));
  store.dispatch(onMealTypeSelected(dinner.meal_type));
  await openScreen({
    store,
    name: 'StartMealSearchScreen',
    screen: StartMealSearchScreen,
    leadsTo: ['SearchStack'],
  });
  await userEvent.click(screen.getByLabelText('Choose from your photos'));
  await screen.findByText('SearchStack');
  expect(store.getState().mealLogging.meal?.meal_type).toBe('Breakfast');

  // Discards the meal like the add-meal screen, which waits for the end of the transition.
  afterInteractions(() => store.dispatch(resetMealLoggingExceptTiming()));
  act(() => navigationRef.goBack());
  await waitFor(() => expect(store.getState().mealLogging.meal).toMatchObject(dinner));
});
