import { startBackend } from 'test/backend';

import { selectUserDietPreferences, setDiet } from '~/store/slices/user-diet-preferences';

import { userDietPreferencesEndpoints } from './endpoints';

const { getPreferences, updatePreferences } = userDietPreferencesEndpoints.endpoints;

test('the diet that the service has stored is copied to the store', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(updatePreferences.initiate({ diet: 'vegan' })).unwrap();
  await store.dispatch(getPreferences.initiate());
  expect(selectUserDietPreferences(store.getState())).toEqual({ diet: 'vegan', intolerances: [] });
});

test('a late response doesn’t replace a diet that was chosen in the meantime', async () => {
  const { store } = await startBackend('rosa');
  const answer = store.dispatch(getPreferences.initiate());
  store.dispatch(setDiet({ diet: 'vegan' }));
  await answer.unwrap();
  expect(selectUserDietPreferences(store.getState()).diet).toBe('vegan');
});
