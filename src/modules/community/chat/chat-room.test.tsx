import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { reloadProfile } from '~/shared/member/member-thunks';

import { CommunityChatScreen } from './CommunityChatScreen';

test('a message that is refused says so, and arrives once when it is sent again', async () => {
  const { store, control } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  await userEvent.type(await screen.findByTestId('chat-input'), 'Soup is ready');
  await control({ fault: '500', path: '/messages', times: 1 });
  await userEvent.click(screen.getByRole('button', { name: 'Send' }));

  await screen.findByText('Not sent. Press to try again.');
  await userEvent.click(screen.getByText('Soup is ready'));
  await waitFor(() => expect(store.getState().communityChat.unsent).toEqual({ 'spring-starters': [] }));
  expect(screen.getAllByText('Soup is ready')).toHaveLength(1);
  const stored = await communityChatClient.client.getMessages('spring-starters');
  expect(stored.filter(({ text }) => text === 'Soup is ready')).toHaveLength(1);
});

test('a coach reads a group that has ended, and writes nothing there that nobody would get', async () => {
  const { store, control } = await startBackend('stella');
  await store.dispatch(reloadProfile());
  await control({ fault: '500', path: '/chat/channels', times: 1 });
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  await userEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Spring starters');
  await userEvent.click(screen.getByRole('switch', { name: 'Show disabled' }));
  await userEvent.click(await screen.findByText('Winter starters'));
  await screen.findByText('This group has ended');
  expect(screen.queryByTestId('chat-input')).toBeNull();
});
