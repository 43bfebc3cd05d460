import { act, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { CommunityPostEditorScreen } from '~/modules/community/editor/CommunityPostEditorScreen';
import { parkLink } from '~/shared/deep-links/parked-link';
import { DialogHost } from '~/shared/dialogs/DialogHost';

import { ParkedLinkOpener } from './ParkedLinkOpener';

test('a link leaves what a member is writing only when they say so', async () => {
  const { store } = await startBackend('rosa');
  const Editor = () => (
    <>
      <CommunityPostEditorScreen />
      <ParkedLinkOpener edition="classic" />
      <DialogHost />
    </>
  );
  const params = { groupId: 'baking' };
  const name = 'Community.PostEditor';
  await openScreen({ store, name, screen: Editor, params, leadsTo: ['HomeTabs', 'Membership'] });
  await userEvent.type(screen.getByTestId('community-post-text'), 'Rye bread, at last');

  const tapReminder = () => act(async () => parkLink('kiv://open-screen?screen_name=Membership'));
  await tapReminder();
  await userEvent.click(await screen.findByRole('button', { name: 'Keep editing' }));
  screen.getByDisplayValue('Rye bread, at last');
  await tapReminder();
  await userEvent.click(await screen.findByRole('button', { name: 'Discard' }));
  await screen.findByText('Membership');
});
