import { sentryService } from '~/platform/crash-reports/sentry-service';
import { settings } from '~/platform/settings';

import { createChatClient } from './chat-client';

/** What all reports of a failure of the chat have in common. */
export const chatReport = { title: 'CommunityChat Error', tags: { module: 'community-chat' } };

const startClient = () => ({
  client: createChatClient(
    settings.communityChatHost,
    sentryService.reportAs({ ...chatReport, message: 'The chat refused a request' }),
  ),
  /** How many callers need the connection. */
  numberOfLogins: 0,
});

let current: ReturnType<typeof startClient> | undefined;
const getCurrent = () => (current ??= startClient());

/** The one connection of the app to the chat. It lasts as long as somebody holds a login. */
export const communityChatClient = {
  get client() {
    return getCurrent().client;
  },
  /** Whether the member is connected, or soon will be. A login that failed has nothing to give back. */
  async login(id: string, tokenProvider: () => Promise<string>): Promise<boolean> {
    const own = getCurrent();
    own.numberOfLogins += 1;
    // A first connection that failed leaves later holders without one: the next login tries again.
    if (own.client.userId !== undefined) {
      own.client.hurry();
      return true;
    }
    try {
      await own.client.connectUser(id, tokenProvider);
      return true;
    } catch (cause) {
      own.numberOfLogins = Math.max(0, own.numberOfLogins - 1);
      sentryService.captureException({ ...chatReport, message: 'Failed to connect to Stream Chat', cause });
      return false;
    }
  },
  /** Whether this ended the connection; `force` ends it whoever holds a login. */
  async logout({ force = false } = {}): Promise<boolean> {
    if (!current) return true;
    current.numberOfLogins = force ? 0 : Math.max(0, current.numberOfLogins - 1);
    if (current.numberOfLogins > 0) return false;
    current.client.disconnectUser();
    // What the member still does in the chat must never go out as the next one's.
    if (force) current = undefined;
    return true;
  },
};
