import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { leaveUnanswered, startBackend } from 'test/backend';
import { leaveAndReturn } from 'test/leave-and-return';
import { openScreen } from 'test/open-screen';

import { healthStore } from '~/platform/health-store';
import { setHasSeenHealthPermissionsModal } from '~/store/slices/freemium-onboarding';

import { HealthIntegrationModal, ReadinessScoreScreen } from './screens';

afterEach(() => jest.useRealTimers());

test('after midnight, the screen doesn’t show yesterday’s score as today’s', async () => {
  jest.useFakeTimers({ now: new Date(2027, 4, 13, 12), advanceTimers: true });
  const { store, control } = await startBackend('frank');
  // Frank's last meals are from 12 May.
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
  leaveAndReturn();
  await screen.findByText((text) => text.startsWith('Yesterday you ate') && text !== words);

  await control({ fault: '500', path: 'readiness-score' });
  jest.setSystemTime(new Date(2027, 4, 14, 0, 10));
  leaveAndReturn();
  await screen.findByText('Looks like there was a problem');
  expect(screen.queryByText('Score breakdown')).toBeNull();
});

test('the modal for connecting the health store closes even if the sync gets no response', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  jest.spyOn(healthStore, 'requestAccess').mockResolvedValue();
  const { store } = await startBackend('frank');
  const onClose = jest.fn();
  const Offer = () => <HealthIntegrationModal onClose={onClose} onPress={onClose} />;
  await openScreen({ store, name: 'ReadinessScore', screen: Offer });
  leaveUnanswered(({ method }) => method === 'POST');
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.click(await screen.findByText('Continue'));
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(onClose).toHaveBeenCalledTimes(1);
});
