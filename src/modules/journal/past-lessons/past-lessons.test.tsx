import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { addDays } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { getParticipantEvents, submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { loadUser } from '~/shared/member/member-thunks';
import { MessagingContainer } from '~/shared/messages/MessagingContainer';
import { loadTimelineContent } from '~/shared/test-programme/timeline/load-programme-content';
import { TimelineScheduler } from '~/shared/test-programme/timeline/TimelineScheduler';
import { formatDateLocale } from '~/utils/format-dates';

import { PastLessonsScreen } from './PastLessonsScreen';

afterEach(() => jest.useRealTimers());

const MyLessons = () => (
  <>
    <TimelineScheduler />
    <PastLessonsScreen />
    <DialogHost />
    <MessagingContainer />
  </>
);

/** Presses a button that it finds by its text. In such a long list, finding it by its role takes seconds. */
const press = async (text: string) => fireEvent.click(await screen.findByText(text));
const showOnly = async (filter: string) => {
  fireEvent.click(screen.getByLabelText('Filter'));
  await press(filter);
};

it('filters lessons by read and unread, and says when a block opens', async () => {
  // Wanda is on the second of the three days of block 101.
  const { store } = await startBackend('wanda');
  await store.dispatch(loadUser());
  await store.dispatch(submitParticipantEvent({ event_type: 'WHAT_IS_BLOOD_FAT_CONTROL_CPA' }));
  await store.dispatch(getParticipantEvents());
  await openScreen({ store, name: 'PastLessons', screen: MyLessons });

  await screen.findByText(/Completed on/);
  await showOnly('Unread lessons');
  await waitFor(() => expect(screen.queryByText('What is blood fat control?')).toBeNull());
  screen.getByText('Get to know your gut');
  await showOnly('Read lessons');
  await screen.findByText('What is blood fat control?');
  expect(screen.queryByText('Get to know your gut')).toBeNull();

  await press('KIV 102');
  const opensOn = formatDateLocale(addDays(new Date(), 2), 'd MMM yyyy');
  await screen.findByText(`Great progress. Unlock these lessons on ${opensOn}.`);
  await press('KIV 201');
  await screen.findByText(/Unlock these lessons when your results are ready/);
});

it('opens the next block at midnight, while the screen is open', async () => {
  jest.useFakeTimers({ now: new Date(2025, 4, 14, 23, 58), advanceTimers: true });
  const { store, control } = await startBackend('wanda');
  await control({ member: 'wanda', study_day: 4 });
  await store.dispatch(loadUser());
  await store.dispatch(getParticipantEvents());
  await openScreen({ store, name: 'PastLessons', screen: MyLessons });
  await press('KIV 102');
  await screen.findByText(/Unlock these lessons on/);

  act(() => jest.advanceTimersByTime(3 * 60_000));
  // Once in the filter, and once as the title of the lessons.
  await waitFor(() => expect(screen.getAllByText('KIV 102')).toHaveLength(2));
});

it('shows no lessons to a member with results until their events have loaded', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(loadUser());
  await openScreen({ store, name: 'PastLessons', screen: MyLessons });
  await act(() => loadTimelineContent(store.dispatch, 'Prod'));
  expect(screen.queryByText(/^KIV 201$/)).toBeNull();
  await act(() => store.dispatch(getParticipantEvents()));
  await screen.findByText('ALL LESSONS');
});
