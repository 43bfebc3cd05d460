import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { openScreen } from 'test/open-screen';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { createStore } from '~/store/store';

import { StreakRepairModal } from './StreakRepairModal';

it.each([
  { control: 'Got it', location: 'primary_cta' },
  { control: 'Close', location: 'close_button' },
])('a tap on "$control" marks the modal as seen', async ({ control, location }) => {
  const track = jest.spyOn(freemiumAnalyticsService, 'track').mockClear();
  const store = createStore();
  await openScreen({ store, name: 'Home', screen: StreakRepairModal });
  await userEvent.click(screen.getByLabelText(control));
  expect(store.getState().coreLoop.hasSeenStreakRepairModal).toBe(true);
  expect(track.mock.calls.flat()).toEqual([
    { event_name: 'Streak_Repair_Modal_Viewed' },
    { event_name: 'Streak_Repair_Modal_Tapped', tap_location: location },
  ]);
});
