import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { addDays, isToday, startOfToday } from 'date-fns';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { updateViewingDate } from '~/store/slices/journal';

import { ReflectOnBiologyScreen } from './ReflectOnBiologyScreen';

const slide = (question: string, ...keys: string[]) => {
  for (const key of keys) fireEvent.keyDown(screen.getByRole('slider', { name: question }), { key });
};

test('a reflection counts for the day on which it was opened, accepts only whole numbers, and is recorded once', async () => {
  const { store, control } = await startBackend('rosa');
  await openScreen({
    store,
    name: 'ReflectOnBiology',
    screen: ReflectOnBiologyScreen,
    leadsTo: ['JournalScreen'],
    cameFrom: 'JournalScreen',
  });
  act(() => void store.dispatch(updateViewingDate(addDays(startOfToday(), 1))));
  const weight = await screen.findByLabelText('What is your current weight? (kgs)');
  slide('How often did you feel hungry today?', 'End');
  slide('How energetic did you feel today?', 'End');
  slide("How well did you follow KIV's advice today?", 'End');
  slide('How many times did you poop today?', 'End', 'ArrowLeft', 'ArrowLeft', 'ArrowLeft');
  const type = (name: RegExp) => screen.getByRole('checkbox', { name });
  await userEvent.click(type(/TYPE 1/));
  await userEvent.click(type(/TYPE 4/));
  expect(type(/TYPE 2/).getAttribute('aria-disabled')).toBe('true');
  slide('How many times did you poop today?', 'ArrowRight');
  expect(type(/TYPE 1/).getAttribute('aria-checked')).toBe('false');

  const done = screen.getByText('Done');
  const told = () => store.getState().notifications.notification?.message.body;
  await userEvent.type(weight, '62.5');
  await userEvent.click(done);
  await waitFor(() => expect(told()).toMatch(/whole numbers/));
  await userEvent.clear(weight);
  await userEvent.type(weight, '62');
  const reflections = () =>
    Object.values(store.getState().journal.participantEvents.entities).filter(
      ({ event_type }) => event_type === 'REFLECT_BIOLOGY_TASK',
    );
  await control({ fault: '500', path: 'participant-events' });
  await userEvent.click(done);
  await waitFor(() => expect(told()).toBe('Network error'));
  await control({ fault: 'none' });
  await userEvent.click(done);
  await waitFor(() => expect(reflections()).toHaveLength(1));
  expect(isToday(reflections()[0]!.measured_at)).toBe(true);
});
