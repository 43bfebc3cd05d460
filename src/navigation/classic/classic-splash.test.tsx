import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { onShowNotification, selectNotifications } from '~/store/slices/notifications';

import { ClassicSplashScreen } from './ClassicSplashScreen';

const open = (store: Awaited<ReturnType<typeof startBackend>>['store']) =>
  openScreen({
    store,
    name: 'ClassicSplash',
    screen: ClassicSplashScreen,
    leadsTo: ['HomeTabs', 'JournalScreen'],
  });

test('nobody goes on before the phone has learnt what they have done; from then on a lost request holds up nobody', async () => {
  const { store, control } = await startBackend('tessa');
  await control({ fault: '500', path: 'participant-events' });
  const { unmount } = await open(store);
  const tryAgain = await screen.findByText('Try again');
  store.dispatch(onShowNotification({ message: { body: 'The log-in failed' } }));
  await control({ fault: 'none' });
  await userEvent.click(tryAgain);
  await screen.findByText(/^(HomeTabs|JournalScreen)$/);
  expect(selectNotifications(store.getState())).toBeNull();
  unmount();

  await control({ fault: '500', path: 'participant-events' });
  await open(store);
  await screen.findByText(/^(HomeTabs|JournalScreen)$/);
});

test('members who have results are let in without what they have done', async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: '500', path: 'participant-events' });
  await open(store);
  await screen.findByText('HomeTabs');
});
