import { act, screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { signInAs, startBackend } from 'test/backend';
import { openScreen } from 'test/open-screen';

import { settings } from '~/platform/settings';
import { communityChatEndpoints } from '~/services/community-chat/endpoints';
import { createChatClient } from '~/shared/community-chat/chat-client';
import { communityChatClient } from '~/shared/community-chat/community-chat-client';
import { reloadProfile } from '~/shared/member/member-thunks';
import { selectNotifications } from '~/store/slices/notifications';
import { createStore } from '~/store/store';
import { navigationRef } from '~/utils/navigation';

import { CommunityChatPendingScreen } from './CommunityChatPendingScreen';
import { CommunityChatScreen } from './CommunityChatScreen';

test('the waiting screen opens the chat if the member has been placed in a group', async () => {
  const { store } = await startBackend('rosa');
  const waiting = { status: 'PENDING', type: 'CUSTOMER' };
  await store.dispatch(communityChatEndpoints.util.upsertQueryData('findProfile', undefined, waiting));
  const name = 'CommunityChatPendingAllocation';
  await openScreen({ store, name, screen: CommunityChatPendingScreen, leadsTo: ['CommunityChat'] });
  await screen.findByText('CommunityChat');
});

test('a member whose group has ended since the app started is sent back to the previous screen', async () => {
  const { store } = await startBackend('hanna');
  const placed = { status: 'ALLOCATED', type: 'CUSTOMER' };
  await store.dispatch(communityChatEndpoints.util.upsertQueryData('findProfile', undefined, placed));
  const cameFrom = 'HomeTabs';
  await openScreen({
    store,
    name: 'CommunityChat',
    screen: CommunityChatScreen,
    leadsTo: [cameFrom],
    cameFrom,
  });
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(cameFrom));
});

test('a message that fails to send says so, and arrives only once when it is sent again', async () => {
  const { store, control } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  await userEvent.type(await screen.findByTestId('chat-input'), 'Soup is ready');
  await control({ fault: '500', path: '/messages', times: 1 });
  await userEvent.click(screen.getByRole('button', { name: 'Send' }));

  await userEvent.click(await screen.findByText('Not sent. Tap to try again.'));
  await waitFor(() => expect(store.getState().communityChat.unsent).toEqual({ 'spring-starters': [] }));
  expect(screen.getAllByText('Soup is ready')).toHaveLength(1);
  const stored = await communityChatClient.client.getMessages('spring-starters');
  expect(stored.filter(({ text }) => text === 'Soup is ready')).toHaveLength(1);
});

test('a message that is too long stays in the field, and a warning shows its length', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  const field = await screen.findByTestId<HTMLTextAreaElement>('chat-input');
  await userEvent.click(field);
  await userEvent.paste('a'.repeat(5001));
  await userEvent.click(screen.getByRole('button', { name: 'Send' }));
  expect(selectNotifications(store.getState())?.message.body).toMatch('You’ve written 5,001');
  expect(field.value).toHaveLength(5001);
});

test('text typed while an edit is being saved stays in the field', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  const field = await screen.findByTestId<HTMLTextAreaElement>('chat-input');
  const { client } = communityChatClient;
  await client.sendMessage('spring-starters', { id: 'my-dinner', text: 'Beans' });
  await userEvent.click(await screen.findByText('Beans'));
  await userEvent.click(await screen.findByRole('button', { name: 'Edit Message' }));

  const { promise: isAnswered, resolve: answer } = Promise.withResolvers<void>();
  const { editMessage } = client;
  const saving = jest.spyOn(client, 'editMessage').mockImplementationOnce(async (id, text) => {
    const message = await editMessage(id, text);
    await isAnswered;
    return message;
  });
  await userEvent.type(field, ' on toast');
  await userEvent.click(screen.getByRole('button', { name: 'Send' }));
  await userEvent.type(field, ' and kale');
  answer();
  await act(() => saving.mock.results[0]!.value as Promise<unknown>);
  expect(field.value).toBe('Beans on toast and kale');

  await userEvent.click(screen.getByRole('button', { name: 'Send' }));
  await waitFor(() => expect(field.value).toBe(''));
  await screen.findByText('Beans on toast and kale');
});

test('a deleted message also disappears from the replies that quote it', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  await screen.findByTestId('chat-input');
  const { client } = communityChatClient;
  const { id: quotedId } = await client.sendMessage('spring-starters', { id: 'my-secret', text: 'A secret' });
  await client.sendMessage('spring-starters', { id: 'an-answer', text: 'Oh!', quotedId });
  await waitFor(() => expect(screen.getAllByText('A secret')).toHaveLength(2));
  await client.deleteMessage(quotedId);
  await waitFor(() => expect(screen.getAllByText('This message was deleted')).toHaveLength(2));
  expect(screen.queryByText('A secret')).toBeNull();
});

test('a message shows who has reacted to it', async () => {
  const { store, control } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  await userEvent.click(await screen.findByText(/^Well done, Paula/));
  await control({ fault: 'slow', path: '/reactions', times: 1 });
  await userEvent.click(await screen.findByRole('button', { name: '🎉' }));
  await screen.findByLabelText('Reacted: You');
  await screen.findByLabelText('Reacted: Rosa');
  await userEvent.click(screen.getByText(/^Well done, Paula/));
  await screen.findByText('Rosa 🎉');
});

test('a coach can read a group that has ended, but can’t write in it', async () => {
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

test('a member who missed many messages sees all of them, from the first unread one', async () => {
  const coach = await startBackend('stella');
  const { getToken } = communityChatEndpoints.endpoints;
  const stella = createChatClient(settings.communityChatHost);
  await stella.connectUser(
    'stella',
    async () => (await coach.store.dispatch(getToken.initiate(undefined)).unwrap()).auth_token,
  );
  for (let number = 1; number <= 60; number += 1)
    await stella.sendMessage('spring-starters', { id: `message-${number}`, text: `Plant ${number}` });
  stella.disconnectUser();

  await signInAs('rosa');
  const store = createStore();
  await store.dispatch(reloadProfile());
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  await screen.findByText('Plant 60');
  screen.getByText('Plant 1');
  const { textContent: talk } = screen.getByTestId('chat-messages');
  expect(talk).toMatch(/I cook for four.*New.*My test day is done.*Plant 1/);
});

test('a long chat has no gaps after an edit of an old message or a lost connection', async () => {
  const { store } = await startBackend('rosa');
  await store.dispatch(reloadProfile());
  const { getToken } = communityChatEndpoints.endpoints;
  const provideToken = async () => (await store.dispatch(getToken.initiate(undefined)).unwrap()).auth_token;
  await communityChatClient.login('rosa', provideToken);
  const { client } = communityChatClient;
  const say = (text: string, by = client) =>
    by.sendMessage('spring-starters', { id: `message-${text}`, text });
  for (let number = 1; number <= 60; number += 1) await say(`Plant ${number}`);
  await openScreen({ store, name: 'CommunityChat', screen: CommunityChatScreen });
  await screen.findByText('Plant 60');

  void client.editMessage('message-Plant 1', 'Kale').then(() => say('Any more?'));
  await screen.findByText('Any more?');
  expect(screen.queryByText('Kale')).toBeNull();
  await userEvent.click(screen.getByRole('button', { name: 'Earlier messages' }));
  await screen.findByText('Kale');
  expect(screen.getAllByText(/^Plant/)).toHaveLength(59);

  const otherPhone = createChatClient(settings.communityChatHost);
  await otherPhone.connectUser('rosa', provideToken);
  act(() => client.disconnectUser());
  await otherPhone.editMessage('message-Plant 2', 'Beans');
  for (let number = 61; number <= 120; number += 1) await say(`Plant ${number}`, otherPhone);
  otherPhone.disconnectUser();
  expect(screen.getAllByText(/^Plant/)).toHaveLength(59);
  await act(() => client.connectUser('rosa', provideToken));
  await screen.findByText('Plant 120');
  screen.getByText('Beans');
  expect(screen.getAllByText(/^Plant/)).toHaveLength(118);

  const reaction = jest.spyOn(client, 'react').mockImplementationOnce(async (id) => {
    await client.editMessage(id, 'Enough?');
    await screen.findByText('Enough?');
    throw new Error('Refused');
  });
  await userEvent.click(screen.getByText('Any more?'));
  await userEvent.click(await screen.findByRole('button', { name: '🎉' }));
  await expect(reaction.mock.results[0]!.value).rejects.toThrow('Refused');
  await say('That is plenty.');
  await screen.findByText('That is plenty.');
  screen.getByText('Enough?');
  expect(screen.queryByLabelText(/Reacted/)).toBeNull();
});
