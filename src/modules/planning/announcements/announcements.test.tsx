import { cleanup, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import * as appModal from '~/shared/app-modal/AppModalProvider';

import { useMealPlanModals } from './use-meal-plan-modals';

test('each announcement appears once, the one about next week on the second visit', async () => {
  const { store } = await startBackend('rosa');
  const open = jest.spyOn(appModal, 'openAppModal').mockReturnValue();
  const visit = (source: string) => {
    cleanup();
    open.mockClear();
    const { rerender } = renderHook(useMealPlanModals, {
      initialProps: source,
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    rerender('planning');
    return open.mock.calls.map(([request]) => request);
  };
  expect(visit('onboarding')).toEqual([
    { type: 'MEAL_PLAN_ONBOARDING', modalContent: { source: 'onboarding' } },
  ]);
  expect(visit('food')).toMatchObject([{ type: 'MEAL_PLAN_NEXT_PLAN' }]);
  expect(visit('food')).toEqual([]);
});
