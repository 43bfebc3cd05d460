import { renderHook } from '@testing-library/react';
import { AppState, type AppStateStatus } from 'react-native';

import { useAppStateEffect } from './use-app-state-effect';

it('calls the latest callbacks when the app comes to the foreground, leaves it or changes its state', () => {
  let change: (next: AppStateStatus) => void = () => undefined;
  const remove = jest.fn();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    change = listener as typeof change;
    return { remove } as unknown as ReturnType<typeof AppState.addEventListener>;
  });

  const heard: string[] = [];
  const callbacksOf = (render: number) => ({
    onForeground: () => heard.push(`${render} foreground`),
    onBackground: () => heard.push(`${render} background`),
    onChange: (before: AppStateStatus, next: AppStateStatus) => heard.push(`${before} to ${next}`),
  });
  const { rerender, unmount } = renderHook(({ render }) => useAppStateEffect(callbacksOf(render)), {
    initialProps: { render: 1 },
  });

  change('inactive');
  change('background');
  rerender({ render: 2 });
  change('active');
  expect(heard).toEqual([
    '1 background',
    'active to inactive',
    'inactive to background',
    '2 foreground',
    'background to active',
  ]);

  unmount();
  expect(remove).toHaveBeenCalledTimes(1);
});
