import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { userDietPreferencesEndpoints } from '~/services/user-diet-preferences/endpoints';
import { selectNotifications } from '~/store/slices/notifications';
import { selectUserDietPreferences } from '~/store/slices/user-diet-preferences';

import { DietaryRequirementsSettingsScreen } from './DietaryRequirementsSettingsScreen';

const { getPreferences, updatePreferences } = userDietPreferencesEndpoints.endpoints;

test('a diet is stored only after the service has saved it, and a second press removes it', async () => {
  const { store, control } = await startBackend('rosa');
  const stored = () => selectUserDietPreferences(store.getState()).diet;
  await store.dispatch(updatePreferences.initiate({ diet: 'vegan' })).unwrap();
  await openScreen({
    store,
    name: 'DietaryRequirementsSettingsScreen',
    screen: DietaryRequirementsSettingsScreen,
    leadsTo: ['Plan'],
  });
  await waitFor(() => expect(stored()).toBe('vegan'));
  await userEvent.click(screen.getByText('Vegan'));

  await control({ fault: '500', path: '/diet-preferences' });
  await userEvent.click(screen.getByText('Save'));
  await waitFor(() =>
    expect(selectNotifications(store.getState())?.message.body).toBe('Sorry, something went wrong'),
  );
  expect(stored()).toBe('vegan');

  await control({ fault: 'none' });
  await userEvent.click(screen.getByText('Save'));
  await screen.findByText('Plan');
  expect(stored()).toBe('mixed');
  const read = getPreferences.initiate(undefined, { forceRefetch: true });
  expect(await act(() => store.dispatch(read).unwrap())).toMatchObject({ diet: 'mixed' });
});
