import { startBackend } from 'test/backend';

import { selectUserDietPreferences, setDiet } from '~/store/slices/user-diet-preferences';

import { userDietPreferencesEndpoints } from './endpoints';

const { getPreferences, updatePreferences } = userDietPreferencesEndpoints.endpoints;

test('what the service knows of the member’s diet reaches the store', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(updatePreferences.initiate({ diet: 'vegan' })).unwrap();
  await store.dispatch(getPreferences.initiate());
  expect(selectUserDietPreferences(store.getState())).toEqual({ diet: 'vegan', intolerances: [] });
});

test('a late answer leaves a diet alone that was chosen meanwhile', async () => {
  const { store } = await startBackend('rosa');
  const answer = store.dispatch(getPreferences.initiate());
  store.dispatch(setDiet({ diet: 'vegan' }));
  await answer.unwrap();
  expect(selectUserDietPreferences(store.getState()).diet).toBe('vegan');
});
