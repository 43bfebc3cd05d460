import { useState } from 'react';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { RTKQFetchError } from '~/services/base/fetch-error';
import {
  useGetPreferencesQuery,
  useUpdatePreferencesMutation,
} from '~/services/user-diet-preferences/endpoints';
import type { Query } from '~/shared/lists/Loaded';
import { useMessage } from '~/shared/messages/use-message';
import { selectUserDietPreferences, setDiet } from '~/store/slices/user-diet-preferences';
import { useAppDispatch, useAppSelector } from '~/store/store';

export const NO_RESTRICTION = 'mixed';

/** Returns the member's diet and a function to choose another one. `useSaveDiet` saves the choice. */
export function useDietChoice(): [Query<string>, (diet: string) => void] {
  const preferences = useGetPreferencesQuery();
  const { diet } = useAppSelector(selectUserDietPreferences);
  const answered = preferences.currentData && (preferences.currentData.diet ?? NO_RESTRICTION);
  const [chosen, choose] = useState<string>();
  return [{ ...preferences, currentData: chosen ?? diet ?? answered }, choose];
}

/**
 * Returns a function that saves the diet, first on the server and then in the store. It returns whether this
 * worked.
 */
export function useSaveDiet(origin: { /** For analytics. */ source: string; action: 'set' | 'update' }) {
  const dispatch = useAppDispatch();
  const { showGenericErrorMessage } = useMessage();
  const [updatePreferences] = useUpdatePreferencesMutation();
  return async (diet: string) => {
    const { error } = await updatePreferences({ diet });
    if (error) {
      showGenericErrorMessage({ title: 'Planning Error', cause: new RTKQFetchError(error) });
      return false;
    }
    analyticsService.track({ type: 'dietary_preferences_selected', diet, ...origin });
    dispatch(setDiet({ diet }));
    return true;
  };
}
