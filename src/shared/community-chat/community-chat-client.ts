import { sentryService } from '~/platform/crash-reports/sentry-service';
import { settings } from '~/platform/settings';

import { createChatClient, type ChatClient } from './chat-client';

/** What all reports of a failure of the chat have in common. */
export const chatReport = { title: 'CommunityChat Error', tags: { module: 'community-chat' } };

let client: ChatClient | undefined;

/** How many callers need the connection. */
let numberOfLogins = 0;
let connecting: Promise<boolean> | undefined;

async function connect(id: string, tokenProvider: () => Promise<string>): Promise<boolean> {
  try {
    await communityChatClient.client.connectUser(id, tokenProvider);
    return true;
  } catch (cause) {
    numberOfLogins = Math.max(0, numberOfLogins - 1);
    sentryService.captureException({ ...chatReport, message: 'Failed to connect to Stream Chat', cause });
    return false;
  } finally {
    connecting = undefined;
  }
}

/** The one connection of the app to the chat. It lasts as long as somebody holds a login. */
export const communityChatClient = {
  get client(): ChatClient {
    client ??= createChatClient(settings.communityChatHost);
    return client;
  },
  /** Whether the member is connected, or soon will be. A login that failed has nothing to give back. */
  async login(id: string, tokenProvider: () => Promise<string>): Promise<boolean> {
    numberOfLogins += 1;
    // A first connection that failed leaves later holders without one: the next login tries again.
    if (connecting || this.client.userId === id) return true;
    connecting = connect(id, tokenProvider);
    return connecting;
  },
  /** Whether this ended the connection; `force` ends it whoever holds a login. */
  async logout({ force = false } = {}): Promise<boolean> {
    numberOfLogins = force ? 0 : Math.max(0, numberOfLogins - 1);
    if (numberOfLogins > 0) return false;
    client?.disconnectUser();
    // What the member still does in the chat must never go out as the next one's.
    if (force) client = undefined;
    return true;
  },
};
