import { act, screen } from '@testing-library/react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { setHasSeenHealthPermissionsModal } from '~/store/slices/freemium-onboarding';

import { ReadinessScoreScreen } from './screens';

afterEach(() => jest.useRealTimers());

const comeBack = () =>
  act(async () => {
    for (const state of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

test('after midnight nothing of yesterday’s score passes for today’s', async () => {
  jest.useFakeTimers({ now: new Date(2027, 4, 13, 12), advanceTimers: true });
  const { store, control } = await startBackend('frank');
  // His meals go up to the 12th.
  jest.setSystemTime(new Date(2027, 4, 12, 23, 50));
  store.dispatch(setHasSeenHealthPermissionsModal(new Date().toISOString()));
  await openScreen({
    store,
    name: 'ReadinessScore',
    screen: ReadinessScoreScreen,
    params: { origin: 'test' },
  });
  await screen.findByText('Score breakdown');
  const { textContent: words } = await screen.findByText(/^Yesterday you ate/);

  jest.setSystemTime(new Date(2027, 4, 13, 0, 10));
  await comeBack();
  await screen.findByText((text) => text.startsWith('Yesterday you ate') && text !== words);

  await control({ fault: '500', path: 'readiness-score' });
  jest.setSystemTime(new Date(2027, 4, 14, 0, 10));
  await comeBack();
  await screen.findByText('Looks like there was a problem');
  expect(screen.queryByText('Score breakdown')).toBeNull();
});
