import { startBackend } from 'test/backend';

import { selectUserDietPreferences } from '~/store/slices/user-diet-preferences';

import { userDietPreferencesEndpoints } from './endpoints';

const { getPreferences, updatePreferences } = userDietPreferencesEndpoints.endpoints;

test('what the service knows of the member’s diet reaches the store', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(updatePreferences.initiate({ diet: 'vegan' })).unwrap();
  await store.dispatch(getPreferences.initiate());
  expect(selectUserDietPreferences(store.getState())).toEqual({ diet: 'vegan', intolerances: [] });
});
