import { act, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';

import { setInitialTestResultsDates } from '~/store/slices/auth';
import { createStore } from '~/store/store';

import { ServingListItemComponent } from './ServingListItemComponent';

test('shows the score once the member has results, unless the screen hides it', () => {
  const store = createStore();
  render(
    <Provider store={store}>
      <ServingListItemComponent name="Lentils" secondaryLabel="80 g" score={81} />
      <ServingListItemComponent name="Rice" secondaryLabel="60 g" score={42} shouldHideRightView />
    </Provider>,
  );
  screen.getByText('80 g');
  expect(screen.queryByText('81')).toBeNull();

  const dates = { bloodSugarShippedAt: '2025-01-01', bloodFatShippedAt: '2025-01-01' };
  act(() => void store.dispatch(setInitialTestResultsDates(dates)));
  screen.getByText('81');
  expect(screen.queryByText('42')).toBeNull();
});
