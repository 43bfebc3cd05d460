import { renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { startBackend } from 'test/backend';

import * as appModal from '~/shared/app-modal/AppModalProvider';

import { useMealPlanModals } from './use-meal-plan-modals';

test('each announcement is made once, the second one on a later visit', async () => {
  const { store } = await startBackend('rosa');
  const open = jest.spyOn(appModal, 'openAppModal').mockReturnValue();
  const visit = (source: string) => {
    open.mockClear();
    const { rerender, unmount } = renderHook(useMealPlanModals, {
      initialProps: source,
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    rerender('planning');
    unmount();
    return open.mock.calls.map(([request]) => request);
  };
  expect(visit('onboarding')).toEqual([
    { type: 'MEAL_PLAN_ONBOARDING', modalContent: { source: 'onboarding' } },
  ]);
  expect(visit('food')).toMatchObject([{ type: 'MEAL_PLAN_NEXT_PLAN' }]);
  expect(visit('food')).toEqual([]);
});
