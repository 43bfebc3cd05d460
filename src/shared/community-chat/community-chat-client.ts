import { sentryService } from '~/platform/crash-reports/sentry-service';
import { settings } from '~/platform/settings';

import { createChatClient } from './chat-client';

/** Common fields of all error reports about the chat. */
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

/** The app's only connection to the chat. It stays open until each caller of `login` has called `logout`. */
export const communityChatClient = {
  get client() {
    return getCurrent().client;
  },
  /**
   * Connects the member, unless there is a connection already. Resolves to false if that fails: `logout`
   * isn't needed then.
   */
  async login(id: string, tokenProvider: () => Promise<string>): Promise<boolean> {
    const own = getCurrent();
    own.numberOfLogins += 1;
    // If the first connection has failed, `userId` is `undefined`, so the next login tries again.
    if (own.client.userId !== undefined) {
      own.client.reconnectNow();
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
  /**
   * Resolves to true if there is no connection any more. `force` ends it even if other callers still need it.
   */
  async logout({ force = false } = {}): Promise<boolean> {
    if (!current) return true;
    current.numberOfLogins = force ? 0 : Math.max(0, current.numberOfLogins - 1);
    if (current.numberOfLogins > 0) return false;
    current.client.disconnectUser();
    // The next member gets a new client. Otherwise, a late request of this member could be sent in the next
    // member's name.
    if (force) current = undefined;
    return true;
  },
};
