import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addDays, format, startOfToday, startOfTomorrow, startOfYesterday } from 'date-fns';
import { getRoute } from 'test/bad-network';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { MicrobiomeRetestSelectDateScreen } from './MicrobiomeRetestSelectDateScreen';

async function openDate(startDate: Date) {
  const { store } = await startBackend('ruth');
  await openScreen({
    store,
    name: 'MicrobiomeRetestSelectDate',
    screen: MicrobiomeRetestSelectDateScreen,
    params: { testConfigId: 'ruth-test-2', startDate: startDate.toISOString() },
    cameFrom: 'JournalScreen',
    leadsTo: ['JournalScreen'],
  });
  return store;
}

afterEach(() => jest.useRealTimers());

it('a retest can’t start on a day that has passed before it was confirmed', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const store = await openDate(startOfYesterday());
  await userEvent.click(screen.getByTestId(`Day-${format(startOfTomorrow(), 'yyyy-MM-dd')}`));
  jest.setSystemTime(addDays(new Date(), 2));
  await userEvent.click(screen.getByRole('button', { name: /^Start on/ }));
  expect(store.getState().notifications.notification?.message.body).toMatch('within the next 6 months');
  expect(screen.queryByRole('button', { name: /^Start on/ })).toBeNull();
});

it('the start date of a retest that has begun can be confirmed again', async () => {
  await openDate(startOfYesterday());
  await userEvent.click(screen.getByRole('button', { name: /^Start on/ }));
  await waitFor(() => expect(getRoute()).toBe('JournalScreen'));
});

it('leaving while the start date is being saved doesn’t ask whether to discard it', async () => {
  await openDate(addDays(startOfToday(), 5));
  const hearAgain = leaveUnanswered();
  await userEvent.click(screen.getByRole('button', { name: /^Start on/ }));
  await userEvent.click(screen.getByRole('button', { name: 'Go back' }));
  expect(getRoute()).toBe('JournalScreen');
  hearAgain();
});
