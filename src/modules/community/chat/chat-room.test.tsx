import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { communityChatEndpoints } from '~/services/community-chat/endpoints';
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

test('what changes far up in a long talk is shown in its place, and hides nothing before it', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  const { getToken } = communityChatEndpoints.endpoints;
  await communityChatClient.login(
    'rosa',
    async () => (await store.dispatch(getToken.initiate(undefined)).unwrap()).auth_token,
  );
  const { client } = communityChatClient;
  const say = (text: string) => client.sendMessage('spring-starters', { id: `message-${text}`, text });
  for (let number = 1; number <= 60; number += 1) await say(`Plant ${number}`);
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  await screen.findByText('Plant 60');

  void client.editMessage('message-Plant 1', 'Kale').then(() => say('Any more?'));
  await screen.findByText('Any more?');
  expect(screen.queryByText('Kale')).toBeNull();
  await userEvent.click(screen.getByRole('button', { name: 'Earlier messages' }));
  await screen.findByText('Kale');
  expect(screen.getAllByText(/^Plant/)).toHaveLength(59);
});
