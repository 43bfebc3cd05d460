import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import { planningEndpoints } from '~/services/planning/endpoints';
import * as appModal from '~/shared/app-modal/AppModalProvider';
import { getPlanStartDate } from '~/utils/weeks';

import { useMealPlanModals } from './use-meal-plan-modals';

const { deleteAllPlans, generateNewPlan, getPlanByStartDate } = planningEndpoints.endpoints;

test('each announcement is made once, that of next week on a later visit and while it has no plan', async () => {
  const { store } = await startBackend('rosa');
  const open = jest.spyOn(appModal, 'openAppModal').mockReturnValue();
  const nextWeek = { startDate: getPlanStartDate(1) };
  const visit = async (source: string) => {
    open.mockClear();
    const { rerender, unmount } = renderHook(useMealPlanModals, {
      initialProps: source,
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    rerender('planning');
    await act(() => store.dispatch(getPlanByStartDate.initiate(nextWeek)));
    unmount();
    return open.mock.calls.map(([request]) => request);
  };
  expect(await visit('onboarding')).toEqual([
    { type: 'MEAL_PLAN_ONBOARDING', modalContent: { source: 'onboarding' } },
  ]);
  await store.dispatch(generateNewPlan.initiate(nextWeek));
  expect(await visit('food')).toEqual([]);
  await store.dispatch(deleteAllPlans.initiate());
  expect(await visit('food')).toMatchObject([{ type: 'MEAL_PLAN_NEXT_PLAN' }]);
  expect(await visit('food')).toEqual([]);
});
