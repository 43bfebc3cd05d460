import { screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { installUpdate } from '~/platform/updates';
import { DialogHost } from '~/shared/dialogs/DialogHost';

import { lazyScreen } from './lazy-screen';
import { ScreenFrame } from './ScreenFrame';
import { useUnsavedWork } from './work-in-hand';

jest.mock('~/platform/updates', () => ({ isPageOutdated: async () => true, installUpdate: jest.fn() }));

const Missing = lazyScreen(() => Promise.reject(new Error('Not found')));

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation(() => undefined));

test('the member can leave a screen whose code can’t be loaded', async () => {
  const { store } = await startBackend('rosa');
  await openScreen({
    store,
    name: 'UserSettings',
    screen: Missing,
    leadsTo: ['HomeTabs'],
    cameFrom: 'HomeTabs',
  });
  await userEvent.click(await screen.findByRole('button', { name: 'Go back' }));
  await screen.findByRole('heading', { name: 'HomeTabs' });
});

test('a screen that couldn’t be preloaded is loaded when it opens', async () => {
  const load = jest.fn(async () => () => 'Settings');
  const Screen = lazyScreen(load.mockRejectedValueOnce(new Error('No network')));
  Screen.preload();
  const { store } = await startBackend('rosa');
  await openScreen({ store, name: 'UserSettings', screen: Screen });
  await screen.findByText('Settings');
});

test('an old browser tab is reloaded, but the member is asked first if that loses their input', async () => {
  let isUnsaved = false;
  function Screen() {
    useUnsavedWork(() => isUnsaved);
    return (
      <>
        <ScreenFrame>
          <Missing />
        </ScreenFrame>
        <DialogHost />
      </>
    );
  }
  const { store } = await startBackend('rosa');
  await openScreen({ store, name: 'UserSettings', screen: Screen });
  const tryAgain = async () =>
    userEvent.click(await screen.findByRole('button', { name: 'Try again', busy: false }));
  await tryAgain();
  expect(installUpdate).toHaveBeenCalledTimes(1);

  isUnsaved = true;
  await tryAgain();
  await screen.findByText('Leave this page?');
  expect(installUpdate).toHaveBeenCalledTimes(1);
});
