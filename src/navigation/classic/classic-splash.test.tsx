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

test("the app only opens once the member's completed tasks have loaded; after that, a failed request doesn't delay it", async () => {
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

test("members with results can use the app even if their completed tasks don't load", async () => {
  const { store, control } = await startBackend('rosa');
  await control({ fault: '500', path: 'participant-events' });
  await open(store);
  await screen.findByText('HomeTabs');
});
