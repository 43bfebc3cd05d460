import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentType } from 'react';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { CommunityPostEditorScreen } from '~/modules/community/editor/CommunityPostEditorScreen';
import { CaptureScreen } from '~/modules/core-loop/capture/CaptureScreen';
import { ConfirmScreen } from '~/modules/core-loop/confirm/ConfirmScreen';
import { ReflectOnBiologyScreen } from '~/modules/gut-tests/reflection/ReflectOnBiologyScreen';
import { ImportRecipeFromDescriptionScreen } from '~/modules/recipes/import/ImportRecipeFromDescriptionScreen';
import { parkLink } from '~/shared/deep-links/parked-link';
import { DialogHost } from '~/shared/dialogs/DialogHost';
import { useFirebaseAuthContext } from '~/shared/identity/FirebaseAuthProvider';
import { updateMealName } from '~/store/slices/core-loop-meal-logging';
import type { createStore } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { ParkedLinkOpener } from './ParkedLinkOpener';

const mockPhoto = { uri: 'http://localhost/cms/pictures/pre-defined-meals/oatmeal.jpeg' };
// The real function needs a canvas, which tests don't have.
jest.mock('~/platform/images/compress-photo', () => ({ compressPhoto: async (uri: string) => uri }));
jest.mock('~/platform/photo-library', () => ({
  usePhotoLibraryPermission: () => ({ status: 'granted', request: async () => 'granted' }),
  pickPhoto: async () => mockPhoto,
}));

type Store = ReturnType<typeof createStore>;

/** The screen of a member who taps a reminder while it is open. */
const withLinks = (Screen: ComponentType) => () => (
  <>
    {useFirebaseAuthContext().username ? <Screen /> : null}
    <ParkedLinkOpener edition="classic" />
    <DialogHost />
  </>
);

const openLink = (url: string) => act(async () => parkLink(url));
const tapReminder = () => openLink('kiv://open-screen?screen_name=Membership');

const findSlider = async () => (await screen.findAllByRole('slider'))[0]!;

test.each([
  {
    name: 'Community.PostEditor',
    Screen: CommunityPostEditorScreen,
    begin: async () => userEvent.type(await screen.findByTestId('community-post-text'), 'Rye bread, at last'),
    find: () => screen.findByDisplayValue('Rye bread, at last'),
  },
  {
    name: 'ReflectOnBiology',
    Screen: ReflectOnBiologyScreen,
    begin: async () => fireEvent.keyDown(await findSlider(), { key: 'End' }),
    find: findSlider,
  },
  {
    name: 'Confirm',
    Screen: ConfirmScreen,
    begin: async ({ dispatch }: Store) => act(async () => dispatch(updateMealName('Porridge'))),
    find: () => screen.findByDisplayValue('Porridge'),
  },
  {
    name: 'Capture',
    Screen: CaptureScreen,
    begin: async () => userEvent.click(await screen.findByTestId('photo-roll')),
    find: () => screen.findByLabelText('Cancel'),
  },
  {
    name: 'ImportRecipeFromDescription',
    Screen: ImportRecipeFromDescriptionScreen,
    begin: async () => userEvent.type(await screen.findByRole('textbox'), 'Pasta with'),
    find: () => screen.findByDisplayValue('Pasta with'),
  },
] as const)('a link only closes unsaved work in $name if the member agrees', async (place) => {
  const { name, Screen, begin, find } = place;
  const { store, control } = await startBackend('rosa');
  await control({ recognition_pause: 60_000 });
  await openScreen({
    store,
    name,
    screen: withLinks(Screen),
    params: { groupId: 'baking' },
    leadsTo: ['HomeTabs', 'Membership'],
  });
  await begin(store);
  await find();

  await openLink('kiv://kiv-classic'); // closes nothing
  expect(screen.queryByRole('button', { name: 'Leave' })).toBeNull();
  await tapReminder();
  await userEvent.click(await screen.findByRole('button', { name: 'Stay' }));
  await find();
  await tapReminder();
  await userEvent.click(await screen.findByRole('button', { name: 'Leave' }));
  await screen.findByText('Membership');
});

test('a link’s question stays open when the recipe that the member waited for is ready', async () => {
  const { store } = await startBackend('rosa');
  const { promise: mayArrive, resolve: letArrive } = Promise.withResolvers<void>();
  const { fetch } = globalThis;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input, init) => {
    const request = new Request(input, init);
    if (request.url.includes('/recipe-from-description')) await mayArrive;
    return fetch(request);
  });
  await openScreen({
    store,
    name: 'ImportRecipeFromDescription',
    screen: withLinks(ImportRecipeFromDescriptionScreen),
    leadsTo: ['UpdatedCustomRecipeEdit'],
  });
  await userEvent.type(await screen.findByRole('textbox'), 'Pasta with tomatoes');
  await userEvent.click(screen.getByRole('button', { name: 'Generate a recipe' }));
  await tapReminder();
  await screen.findByRole('button', { name: 'Leave' });
  letArrive();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('UpdatedCustomRecipeEdit'));
  screen.getByRole('button', { name: 'Leave' });
});
