import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { FirebaseAuthProvider } from '~/shared/identity/FirebaseAuthProvider';
import { selectFirstName, selectHasTassoDevice } from '~/store/slices/auth-selectors';
import { selectMindfulEatingStreak } from '~/store/slices/core-loop';
import { createStore, useAppSelector } from '~/store/store';
import { stateRestored } from '~/utils/state-restored';

import { AppErrorBoundary } from './AppErrorBoundary';

const Streak = () => `Streak of ${useAppSelector(selectMindfulEatingStreak) ?? 0}`;
const Device = () => (useAppSelector(selectHasTassoDevice) ? 'A device' : 'No device');

const NamedStreak = () =>
  `${useAppSelector(selectFirstName)}: streak of ${useAppSelector(selectMindfulEatingStreak) ?? 0}`;

async function restartWith(saved: Record<string, object>, Content: () => string) {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const store = createStore();
  store.dispatch(stateRestored(saved));
  render(
    <Provider store={store}>
      <FirebaseAuthProvider>
        <SafeAreaProvider>
          <AppErrorBoundary>
            <Content />
          </AppErrorBoundary>
        </SafeAreaProvider>
      </FirebaseAuthProvider>
    </Provider>,
  );
  await userEvent.click(await screen.findByRole('button', { name: /restart/i }));
}

afterEach(() => jest.restoreAllMocks());

test.each([
  [{ coreLoop: { reward: {} } }, Streak, 'Streak of 0'],
  [{ auth: { user: { studies: [{ blood_tests: [null] }] } } }, Device, 'No device'],
])(
  'after a restart, the app works although the saved state had broken a screen: %j',
  async (saved, Content, drawn) => {
    await restartWith(saved, Content);
    await screen.findByText(drawn);
  },
);

test("a restart without a network keeps the member's profile, which can't be loaded again", async () => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  await restartWith({ coreLoop: { reward: {} }, auth: { user: { first_name: 'Rosa' } } }, NamedStreak);
  await screen.findByText('Rosa: streak of 0');
});
