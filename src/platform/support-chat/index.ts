import { recordVendorCall } from '~/platform/vendor-calls';

type Attributes = Readonly<Record<string, unknown>>;

export interface ChatUser {
  userId?: string;
  email?: string;
  name?: string;
  customAttributes?: Attributes;
}

const record = (operation: string, details?: Attributes) =>
  recordVendorCall('support-chat', operation, details);

/** The support-chat service. Every call may fail. */
export const supportChat = {
  async setUserHash(hash: string) {
    record('setUserHash', { hash });
  },
  async logIn(user: ChatUser) {
    record('logIn', { ...user });
  },
  async logOut() {
    record('logOut');
  },
  async updateUser(user: ChatUser) {
    record('updateUser', { ...user });
  },
  async logEvent(name: string, properties: Attributes) {
    record('logEvent', { name, properties });
  },
};
