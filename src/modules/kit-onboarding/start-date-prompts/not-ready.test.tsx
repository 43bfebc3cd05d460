import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ParticipantEventSelectors } from '~/store/slices/journal';
import { navigationRef } from '~/utils/navigation';

import { PickStartDateNotReadyScreen } from './PickStartDateNotReadyScreen';

const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test.each([
  { canHold: false, fault: 'none', left: ['JournalScreen', 'PickStartDate'], recorded: 1 },
  { canHold: true, fault: '500', left: ['JournalScreen'], recorded: 0 },
])('members who aren’t ready say why, and continue: %j', async ({ canHold, fault, left, recorded }) => {
  const { store, control } = await startBackend('kira');
  const track = jest.spyOn(analyticsService, 'track').mockClear();
  await openScreen({
    store,
    name: 'PickStartDateNotReady',
    screen: PickStartDateNotReadyScreen,
    leadsTo: ['JournalScreen', 'SelectStudyStartDate', 'PickStartDate'],
  });
  const routes = [
    { name: 'JournalScreen' },
    { name: 'SelectStudyStartDate' },
    { name: 'PickStartDateNotReady', params: { canHold } },
  ] as const;
  act(() => navigationRef.resetRoot({ index: 2, routes: [...routes] }));
  await control({ fault, path: 'participant-events' });

  for (const reason of [
    'Taken antibiotics',
    'Medical reason',
    'My next six weeks are busy',
    'Medical reason',
  ])
    await userEvent.click(screen.getByText(reason));
  await userEvent.dblClick(screen.getByText('Submit'));

  await waitFor(() => expect(openRoutes()).toEqual(left));
  expect(ParticipantEventSelectors.selectAll(store.getState())).toHaveLength(recorded);
  expect(track.mock.calls.flat().filter(({ type }) => type === 'pick_start_date_not_ready')).toEqual([
    { type: 'pick_start_date_not_ready', values: ['Taken antibiotics', 'My next six weeks are busy'] },
  ]);
});

it('members can continue after the question even if the request gets no response', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const { store } = await startBackend('kira');
  await openScreen({
    store,
    name: 'PickStartDateNotReady',
    screen: PickStartDateNotReadyScreen,
    leadsTo: ['PickStartDate'],
  });
  const hearAgain = leaveUnanswered();
  fireEvent.click(screen.getByText('Medical reason'));
  fireEvent.click(screen.getByText('Submit'));
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(openRoutes()).toEqual(['PickStartDate']);
  hearAgain();
  jest.useRealTimers();
});
