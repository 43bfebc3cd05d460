import { act, screen } from '@testing-library/react';
import { addDays, startOfToday, subDays } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { reloadProfile } from '~/shared/member/member-thunks';
import { completeBloodSpotCard } from '~/shared/test-programme/blood-spot-cards';
import { setInitialTestResultsDates } from '~/store/slices/auth';
import { formatDateLocale } from '~/utils/format-dates';

import { ResultsTimelineScreen } from './ResultsTimelineScreen';

async function startMember(studyDay: number) {
  const sam = { username: 'sam', firstName: 'Sam', about: '', role: 'PREMIUM', events: [] } as const;
  const { store } = await startBackend({ ...sam, studyDay });
  await store.dispatch(reloadProfile());
  return store;
}

test('once the sample tasks have left today’s list, the timeline names the last day that has them', async () => {
  await openScreen({ store: await startMember(15), name: 'ResultsTimeline', screen: ResultsTimelineScreen });
  const yesterday = formatDateLocale(subDays(startOfToday(), 1), 'EEEE d LLLL');
  await screen.findByText(`Can’t see the task on today’s list? Go to ${yesterday} in your diary to find it.`);
});

test('samples are missing until they are sent, and a missed blood test needs a new test day', async () => {
  const store = await startMember(3);
  // A sample from an earlier test day doesn't count.
  const measured_at = subDays(startOfToday(), 9).toISOString();
  await store.dispatch(submitParticipantEvent({ event_type: 'RETURN_BLOOD_SAMPLES', measured_at })).unwrap();
  await openScreen({ store, name: 'ResultsTimeline', screen: ResultsTimelineScreen });
  const testDay = subDays(startOfToday(), 2);
  await screen.findByText(/^You haven’t logged your blood test. .*Your test day is over. Please don’t fast/);
  expect(screen.queryByText(/^Expected/)).toBeNull();
  screen.getByRole('checkbox', { name: 'Blood sample', checked: false });
  const getBloodResults = (shippedAt?: string) =>
    act(() => {
      const dates = { bloodFatShippedAt: shippedAt, bloodSugarShippedAt: shippedAt };
      store.dispatch(setInitialTestResultsDates(dates));
    });
  getBloodResults(startOfToday().toISOString());
  expect(screen.queryByText(/^You haven’t logged your blood test/)).toBeNull();
  getBloodResults();
  screen.getByText(/^Your gut sample isn’t on its way yet/);

  const taken = { measured_at: testDay.toISOString(), measured_at_tz: 'UTC' };
  const dto = { ...taken, blood_spot_card_type: 360, blood_test_type: 'TASSO' } as const;
  await act(() => store.dispatch(completeBloodSpotCard({ dto })).unwrap());
  await act(() => store.dispatch(submitParticipantEvent({ event_type: 'SETUP_STOOL_SAMPLE' })).unwrap());
  await screen.findByText(/^Your blood samples aren’t on their way yet/);
  screen.getByText(/^Your gut sample isn’t on its way yet/);

  for (const event_type of ['RETURN_BLOOD_SAMPLES', 'RETURN_STOOL_SAMPLE'])
    await act(() => store.dispatch(submitParticipantEvent({ event_type })).unwrap());
  expect(screen.queryByText(/on (its|their) way/)).toBeNull();
  screen.getByText(`Expected ${formatDateLocale(addDays(testDay, 15), 'd LLL y')} or later`);
});
