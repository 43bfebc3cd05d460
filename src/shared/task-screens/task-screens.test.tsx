import { StackActions } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import picture from 'assets/images/tasks/task/fast.png';
import { DSButton } from 'design-system';
import { addDays, startOfToday, subDays } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import type { MemberProfile } from '~/domain/test-programme/member';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import * as dialogs from '~/platform/dialogs';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { MessagingContainer } from '~/shared/messages/MessagingContainer';
import { setInitialTestResultsDates, setUser } from '~/store/slices/auth';
import { ParticipantEventSelectors, updateViewingDate } from '~/store/slices/journal';
import { getLocalDateFromDate } from '~/utils/dates';
import { navigationRef } from '~/utils/navigation';

import { GenericTaskScreen } from './GenericTaskScreen';
import { TaskScreenMode } from './task-screen-mode';
import { useCompleteTask } from './use-complete-task';
import { useResetOption } from './use-reset-option';

const KEY = ParticipantEventKey.TaskReflectBiology;

function ExampleScreen() {
  const complete = useCompleteTask(KEY);
  return (
    <>
      <GenericTaskScreen
        participantEventKey={KEY}
        image={picture}
        holdingTitle="Wait for it"
        editOptions={[useResetOption()]}
      >
        {({ mode, tagLineLabel }) => (
          <DSButton
            variant="primary"
            size="xl"
            text={mode === TaskScreenMode.Incomplete ? 'Do it' : `Read it: ${tagLineLabel}`}
            onPress={complete}
          />
        )}
      </GenericTaskScreen>
      <DialogHost />
      <MessagingContainer />
    </>
  );
}

/** Opens the task on the member's test day or, with `resultsDate`, during their retest. */
async function openTask({ daysAhead = 0, isDone = false, resultsDate = '', failing = '' } = {}) {
  const username = resultsDate ? 'greta' : 'paula';
  const { store, control } = await startBackend(username);
  const studies = [{ study: 'PRODUCT1', start_at: getLocalDateFromDate(subDays(startOfToday(), 1)) }];
  store.dispatch(setUser({ username, studies } as unknown as MemberProfile));
  store.dispatch(
    setInitialTestResultsDates({ bloodFatShippedAt: resultsDate, bloodSugarShippedAt: resultsDate }),
  );
  if (failing) await control({ fault: '500', path: failing });
  store.dispatch(updateViewingDate(addDays(startOfToday(), daysAhead)));
  if (isDone) await store.dispatch(submitParticipantEvent({ event_type: KEY }));
  await openScreen({
    store,
    name: 'PrepareForYourTest',
    screen: ExampleScreen,
    leadsTo: ['JournalScreen', 'ClassicSplash'],
    cameFrom: 'JournalScreen',
  });
  const readEvents = () => ParticipantEventSelectors.selectAll(store.getState());
  return { store, control, readEvents, events: () => readEvents().length };
}

const press = (name: string | RegExp) => userEvent.click(screen.getByRole('button', { name }));

async function reopenFromDiary() {
  await screen.findByText('JournalScreen');
  act(() => navigationRef.navigate('PrepareForYourTest'));
}

it('a task is recorded once, and can be marked as incomplete again', async () => {
  const { store, control, events } = await openTask();
  await control({ fault: 'offline', times: 1 });
  await press('Do it');
  await screen.findByText('Network error');
  await press('Do it');
  await reopenFromDiary();
  await screen.findByText(/^Task complete · Today at \d\d:\d\d$/);
  expect(events()).toBe(1);

  // Logs the task a second time, as another phone might.
  await act(async () => void (await store.dispatch(submitParticipantEvent({ event_type: KEY }))));
  expect(events()).toBe(2);

  // The response to the deletion is lost. The app tries again, and learns that the event is already deleted.
  await control({ fault: 'lost-answer', times: 1 });
  await press('Edit this task');
  await press('Mark this task as incomplete');
  await press('Confirm');
  await reopenFromDiary();
  await screen.findByText('Do it');
  expect(events()).toBe(0);
});

it('marking a task as incomplete too late shows the reason, and restarts at the splash screen', async () => {
  await openTask({ isDone: true });
  await press('Edit this task');
  await press('Mark this task as incomplete');
  const refusal = Response.json({ message: 'Your results are here.' }, { status: 409 });
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(refusal);
  const told = jest.spyOn(dialogs, 'showAlert');
  await press('Confirm');
  await screen.findByText('ClassicSplash');
  expect(told).toHaveBeenCalledWith({ title: 'Your results are here.' });
});

it('a task waits until the retest is known, and is recorded for it', async () => {
  const resultsDate = subDays(new Date(), 60).toISOString();
  const { control, readEvents } = await openTask({ resultsDate, failing: '/testingcycle-service/' });
  const tryAgain = await screen.findByText('Try again');
  await control({ fault: 'none' });
  await userEvent.click(tryAgain);
  await userEvent.click(await screen.findByText('Do it'));
  await waitFor(() => expect(readEvents()).toMatchObject([{ test_configuration_id: expect.any(String) }]));
});

it('a task that is saved late doesn’t close the screen that the member has opened since', async () => {
  const { control, events } = await openTask();
  await control({ fault: 'slow', times: 1 });
  await press('Do it');
  act(() => navigationRef.dispatch(StackActions.push('ClassicSplash')));
  await waitFor(() => expect(events()).toBe(1));
  await act(async () => undefined);
  expect(navigationRef.getCurrentRoute()?.name).toBe('ClassicSplash');
});

it.each([
  [{ daysAhead: 1 }, 'Wait for it', 'Preview instructions', 'Read it: Complete this task tomorrow'],
  [{ isDone: true }, /^Task complete/, 'Review instructions', 'Read it: Review instructions'],
])('shows a page before the instructions (%j)', async (task, title, link, instructions) => {
  await openTask(task);
  screen.getByText(title);
  await press(link);
  await screen.findByText(instructions);
});
