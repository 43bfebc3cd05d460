import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { lazyScreen } from './lazy-screen';

test('the member can leave a screen whose code can’t be loaded', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { store } = await startBackend('rosa');
  await openScreen({
    store,
    name: 'UserSettings',
    screen: lazyScreen(() => Promise.reject(new Error('offline'))),
    leadsTo: ['HomeTabs'],
    cameFrom: 'HomeTabs',
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Go back' }));
  await screen.findByRole('heading', { name: 'HomeTabs' });
});
