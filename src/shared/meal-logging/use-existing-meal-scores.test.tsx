import { renderHook, waitFor } from '@testing-library/react';
import { giveSecondChance } from 'design-system/base/second-chance';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { dispatchQuery } from '~/services/base/dispatch-endpoint';
import { journalApi } from '~/services/journal/endpoints';
import { reloadTestingHistory } from '~/shared/member/reload-testing-history';
import { MealScoresSelectors } from '~/store/slices/journal';

import { useExistingMealScores } from './use-existing-meal-scores';

test('a score that failed comes later, or the day’s total would stay without its meal', async () => {
  const { store, control } = await startBackend('rosa');
  await reloadTestingHistory(store.dispatch);
  const recent = journalApi.endpoints.getRecentMeals.initiate({ limit: 1 });
  const { results } = await dispatchQuery(store.dispatch, recent);
  const { id } = results[0]!;
  await control({ fault: '500', path: 'existing-meal', times: 1 });
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(() => useExistingMealScores(id), { wrapper });
  await waitFor(
    () => {
      giveSecondChance();
      expect(MealScoresSelectors.selectById(store.getState(), id)?.score).toEqual(expect.any(Number));
    },
    { timeout: 8000 },
  );
});
