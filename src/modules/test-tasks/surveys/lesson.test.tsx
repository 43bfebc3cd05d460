import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { findNews, getRoute, readRecords, type Store } from 'test/bad-network';
import { leaveUnanswered, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { settings } from '~/platform/settings';
import type { WebViewProps } from '~/platform/web-view/types';
import { DialogHost } from '~/shared/dialogs/DialogHost';

import { LessonWebViewScreen } from './LessonWebViewScreen';

// Frames don't load pages in tests. Pressing this button leads to the last page of the form.
const mockForm = ({ onAddress }: WebViewProps) => (
  <button onClick={() => onAddress?.(`http://localhost${settings.formEndMarker}`)}>Send</button>
);
jest.mock('~/platform/web-view/WebView', () => ({ WebView: (props: WebViewProps) => mockForm(props) }));

const KEY = ParticipantEventKey.TaskCompleteHealthAssessment;

const openForm = (store: Store) =>
  openScreen({
    store,
    name: 'Lesson',
    screen: () => (
      <>
        <LessonWebViewScreen />
        <DialogHost />
      </>
    ),
    params: { url: 'https://forms.test/', participantEventKey: KEY },
    cameFrom: 'JournalScreen',
    leadsTo: ['JournalScreen'],
  });

it('members who have sent a form can leave without a warning', async () => {
  const { store } = await startBackend('petra');
  await openForm(store);
  const hearAgain = leaveUnanswered();
  await userEvent.click(screen.getByRole('button', { name: 'Send' }));
  await userEvent.click(screen.getByRole('button', { name: /back/i }));
  expect(getRoute()).toBe('JournalScreen');
  hearAgain();
});

it.each([
  ['for the first time', 'petra', 1],
  ['anew', 'ulla', 0],
])('a form that is answered %s needn’t be filled in again on a bad network', async (_when, member, more) => {
  const { store, control } = await startBackend(member);
  const before = await readRecords(store);
  await openForm(store);
  const press = async (name: string) => userEvent.dblClick(await screen.findByRole('button', { name }));
  await control({ fault: 'offline', path: '/participant-events', times: 1 });
  await press('Send');
  await screen.findByText('Network error');
  await control({ fault: 'lost-answer', path: '/participant-events', times: 1 });
  await press('Try again');
  await screen.findByText('Network error');
  await press('Try again');
  await waitFor(() => expect(getRoute()).toBe('JournalScreen'));

  const after = await act(() => readRecords(store));
  expect(findNews(before, after)).toEqual([expect.objectContaining({ event_type: KEY })]);
  expect(after.length - before.length).toBe(more);
});
