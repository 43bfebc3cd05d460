import { waitFor } from '@testing-library/react';
import { startBackend } from 'test/backend';

import { getCrashReports } from '~/platform/crash-reports/reports';
import { communityChatEndpoints } from '~/services/community-chat/endpoints';

import { createChatClient } from './chat-client';
import type { ChatMessage } from './chat-records';
import { communityChatClient } from './community-chat-client';

const GROUP = 'spring-starters';
const HOST = 'http://localhost/chat';

const tokenFrom =
  ({ store }: Awaited<ReturnType<typeof startBackend>>) =>
  async () => {
    const request = communityChatEndpoints.endpoints.getToken.initiate(undefined, { forceRefetch: true });
    return (await store.dispatch(request).unwrap()).auth_token;
  };

test('a message reaches its group and is stored once, and members can’t change the messages of others', async () => {
  const backend = await startBackend('rosa');
  const rosa = createChatClient(HOST);
  await rosa.connectUser('rosa', tokenFrom(backend));
  const heard: ChatMessage[] = [];
  rosa.listen((event) => event.type === 'message' && heard.push(event.message));

  const message = { id: 'rosas-message', text: 'Good morning!' };
  await rosa.sendMessage(GROUP, message);
  await rosa.sendMessage(GROUP, message);
  await waitFor(() => expect(heard.at(-1)).toMatchObject({ text: 'Good morning!', user: { id: 'rosa' } }));
  const sent = (await rosa.getMessages(GROUP)).filter(({ id }) => id === message.id);
  expect(sent).toHaveLength(1);

  await expect(rosa.editMessage('sample-message-1', 'Not hers')).rejects.toThrow('403');
  await expect(rosa.deleteMessage('sample-message-1')).rejects.toThrow('403');
  await expect(rosa.pinMessage(message.id, true)).rejects.toThrow('403');
  await expect(rosa.sendMessage('winter-starters', message)).rejects.toThrow('403');
  rosa.disconnectUser();
  await expect(rosa.getMessages(GROUP)).rejects.toThrow('Nobody is connected');

  const stranger = createChatClient(HOST);
  await expect(stranger.connectUser('rosa', async () => 'forged')).rejects.toThrow('401');
  expect(backend.log).toEqual([]);
});

test('read messages stay read until the member marks them as unread', async () => {
  const rosa = createChatClient(HOST);
  await rosa.connectUser('rosa', tokenFrom(await startBackend('rosa')));
  const messages = await rosa.getMessages(GROUP);
  const unread = async () => (await rosa.getChannel(GROUP)).unread;
  await rosa.markRead(GROUP, messages.at(-1)!.sent_at);
  // Another phone, which was offline, doesn't know the later messages yet.
  await rosa.markRead(GROUP, messages[0]!.sent_at);
  expect(await unread()).toBe(0);
  await rosa.markUnread(messages.findLast(({ user }) => user.id !== 'rosa')!.id);
  expect(await unread()).toBe(1);
  rosa.disconnectUser();
});

test('messages arrive in the order in which they were written, even if their author leaves the chat meanwhile', async () => {
  const getToken = tokenFrom(await startBackend('rosa'));
  const rosa = createChatClient(HOST);
  await rosa.connectUser('rosa', getToken);
  const send = globalThis.fetch;
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    await new Promise((resolve) => setTimeout(resolve, 300));
    return send(...request);
  });
  const texts = ['Take the tablets', 'Only if you have eaten'];
  const sending = texts.map((text, index) => rosa.sendMessage(GROUP, { id: `message-${index}`, text }));
  rosa.disconnectUser();
  await Promise.all(sending);
  await rosa.connectUser('rosa', getToken);
  expect((await rosa.getMessages(GROUP)).slice(-2).map(({ text }) => text)).toEqual(texts);
  rosa.disconnectUser();
});

test.each([
  ['a member who tests for the first time waits for a group', 'wanda', 'PENDING'],
  ['a member who has long had results isn’t told to wait for a group', 'olga', 'UNAVAILABLE'],
  ['a member whose group has ended doesn’t keep loading it', 'hanna', 'UNAVAILABLE'],
])('%s', async (_what, username, status) => {
  const { store } = await startBackend(username);
  const profile = store.dispatch(communityChatEndpoints.endpoints.findProfile.initiate());
  expect(await profile.unwrap()).toMatchObject({ status });
});

test('all logins share one connection, and the next login retries one that has failed', async () => {
  const getToken = tokenFrom(await startBackend('rosa'));
  const { client } = communityChatClient;
  const failing = communityChatClient.login('rosa', () => Promise.reject(new Error('no token')));
  expect(await communityChatClient.login('rosa', getToken)).toBe(true);
  expect(await failing).toBe(false);
  expect(getCrashReports().at(-1)).toMatchObject({ title: 'CommunityChat Error' });
  expect(client.getStatus()).toBe('failed');

  expect(await communityChatClient.login('rosa', getToken)).toBe(true);
  expect(client.getStatus()).toBe('online');
  expect(await communityChatClient.logout()).toBe(false);
  expect(client.getStatus()).toBe('online');
  expect(await communityChatClient.logout()).toBe(true);
  expect(client.getStatus()).toBe('signed-out');

  await communityChatClient.login('rosa', getToken);
  await communityChatClient.login('rosa', getToken);
  expect(await communityChatClient.logout({ force: true })).toBe(true);
  expect(client.getStatus()).toBe('signed-out');
});
