import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { FirebaseAuthProvider } from '~/shared/identity/FirebaseAuthProvider';
import { selectMindfulEatingStreak } from '~/store/slices/core-loop';
import { createStore, useAppSelector } from '~/store/store';
import { stateRestored } from '~/utils/state-restored';

import { AppErrorBoundary } from './AppErrorBoundary';

const Streak = () => `Streak of ${useAppSelector(selectMindfulEatingStreak) ?? 0}`;

test('a restart gets past saved state that no screen can draw', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const store = createStore();
  store.dispatch(stateRestored({ coreLoop: { reward: {} } }));
  render(
    <Provider store={store}>
      <FirebaseAuthProvider>
        <SafeAreaProvider>
          <AppErrorBoundary>
            <Streak />
          </AppErrorBoundary>
        </SafeAreaProvider>
      </FirebaseAuthProvider>
    </Provider>,
  );
  await userEvent.click(await screen.findByRole('button', { name: /restart/i }));
  await screen.findByText('Streak of 0');
});
