import { renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { userDietPreferencesEndpoints } from '~/services/user-diet-preferences/endpoints';

import { useSuggestionFilter } from './use-suggestion-filter';

test('a vegan who has just logged in is offered what vegans eat', async () => {
  const { store } = await startBackend('rosa');
  const { updatePreferences } = userDietPreferencesEndpoints.endpoints;
  await store.dispatch(updatePreferences.initiate({ diet: 'vegan' })).unwrap();
  const { result } = renderHook(() => useSuggestionFilter('LUNCH'), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() =>
    expect(result.current).toEqual({ mealCategories: ['LUNCH'], maximumTime: 30, foodPreference: 'vegan' }),
  );
});
