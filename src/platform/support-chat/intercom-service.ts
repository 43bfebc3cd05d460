import { sentryService } from '~/platform/crash-reports/sentry-service';
import { storage } from '~/platform/storage';

import { supportChat } from '.';

const USER_ID_KEY = 'com.joinkiv.result.intercom_user_id';
const MIGRATED_KEY = 'com.joinkiv.result.intercom_user_has_migrated_3';

const ignoreFailure = () => undefined;

export interface ChatMember {
  username?: string;
  email?: string | null;
  first_name?: string | null;
  /** Proves to the chat service that the backend knows this member. */
  intercom_user_hash_android?: string | null;
}

/**
 * Logs the signed-in member in to the support chat, and out again. Remembers the chat's user when the app
 * restarts.
 */
export class IntercomService {
  userId?: string;
  intercomUserHasMigrated = false;
  private work: Promise<void>;

  constructor() {
    this.work = this.initialize().catch(ignoreFailure);
  }

  async initialize() {
    this.userId = (await storage.getItem(USER_ID_KEY)) ?? undefined;
    this.intercomUserHasMigrated = (await storage.getItem(MIGRATED_KEY)) !== null;
  }

  isLoggedIn = () => this.userId !== undefined;

  /** Logs in this member, or nobody. Calls run one after the other, so the last one counts. */
  setUser(member?: ChatMember): Promise<void> {
    this.work = this.work
      .then(() => this.changeUser(member))
      .catch((cause: unknown) => this.report(cause, 'intercom.setUser'));
    return this.work;
  }

  private async changeUser(member?: ChatMember) {
    if (!this.intercomUserHasMigrated) await this.migrateUser();
    const username = member?.username || undefined;
    if (this.userId === username) return;
    if (this.userId !== undefined) {
      try {
        await supportChat.logOut();
      } catch {
        return; // The former user is still logged in. The next call tries again.
      }
      this.setUserId(undefined);
    }
    if (member && username !== undefined) await this.logIn(member, username);
  }

  private async logIn(member: ChatMember, username: string) {
    try {
      const { email, first_name, intercom_user_hash_android: hash } = member;
      if (!hash) throw new Error('The member has no identity hash');
      const customAttributes = {
        first_name: first_name ?? '',
        email: email ?? '',
        user_short_hash: hash.slice(0, Math.floor(hash.length / 4)),
      };
      await supportChat.setUserHash(hash);
      await supportChat.logIn({
        userId: username,
        ...(email && { email }),
        ...(first_name && { name: first_name }),
        customAttributes,
      });
      await supportChat.updateUser({ customAttributes });
      this.setUserId(username);
    } catch (cause) {
      this.report(cause, 'intercom.setUser');
      // The login may have failed halfway, with the member already logged in.
      await supportChat.logOut().catch(ignoreFailure);
    }
  }

  /** Runs once per installation: earlier versions left users logged in without recording them. */
  async migrateUser() {
    try {
      await supportChat.logOut();
    } catch (cause) {
      this.report(cause, 'intercom.migrateUser');
    }
    this.setUserId(undefined);
    this.intercomUserHasMigrated = true;
    await storage.setItem(MIGRATED_KEY, 'true');
  }

  setUserId(id: string | undefined) {
    this.userId = id;
    const saving = id ? storage.setItem(USER_ID_KEY, id) : storage.removeItem(USER_ID_KEY);
    saving.catch(ignoreFailure);
  }

  errorContext = () => ({
    userId: this.userId ?? 'no user id',
    intercomUserHasMigrated: String(this.intercomUserHasMigrated),
  });

  private report(cause: unknown, context: string) {
    sentryService.captureException({
      title: 'Intercom Error',
      cause,
      extra: { context, ...this.errorContext() },
    });
  }
}

export const intercomService = new IntercomService();
