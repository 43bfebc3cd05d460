import { act, cleanup, renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { planningEndpoints } from '~/services/planning/endpoints';
import * as appModal from '~/shared/app-modal/AppModalProvider';
import { getPlanStartDate } from '~/utils/weeks';

import { useMealPlanModals } from './use-meal-plan-modals';

const { deleteAllPlans, generateNewPlan } = planningEndpoints.endpoints;

test('each announcement is made once, that of next week on a later visit and while it has no plan', async () => {
  const { store } = await startBackend('rosa');
  const open = jest.spyOn(appModal, 'openAppModal').mockReturnValue();
  const nextWeek = { startDate: getPlanStartDate(1) };
  const visit = (source: string) => {
    cleanup();
    open.mockClear();
    const { rerender } = renderHook(useMealPlanModals, {
      initialProps: source,
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    rerender('planning');
  };
  const opened = () => open.mock.calls.map(([request]) => request);
  const settle = () =>
    act(() => Promise.all(store.dispatch(planningEndpoints.util.getRunningQueriesThunk())));

  visit('onboarding');
  expect(opened()).toEqual([{ type: 'MEAL_PLAN_ONBOARDING', modalContent: { source: 'onboarding' } }]);
  await store.dispatch(generateNewPlan.initiate(nextWeek));
  visit('food');
  await settle();
  expect(opened()).toEqual([]);
  await store.dispatch(deleteAllPlans.initiate());
  visit('food');
  await waitFor(() => expect(opened()).toMatchObject([{ type: 'MEAL_PLAN_NEXT_PLAN' }]));
  visit('food');
  await settle();
  expect(opened()).toEqual([]);
});
