import { recordVendorCall } from '~/platform/vendor-calls';

type Properties = Readonly<Record<string, unknown>>;

const record = (operation: string, details: Properties) =>
  recordVendorCall('marketing-messages', operation, details);

/** The service that sends marketing emails and push notifications. It knows one user at a time. */
export const marketingMessages = {
  changeUser: (userId: string) => record('changeUser', { userId }),
  setCustomUserAttribute: (name: string, value: unknown) => record('setCustomUserAttribute', { name, value }),
  logCustomEvent: (name: string, properties: Properties) => record('logCustomEvent', { name, properties }),
  setPushSubscription: (state: 'optedin') => record('setPushSubscription', { state }),
  setEmailSubscription: (state: 'optedin') => record('setEmailSubscription', { state }),
  addToSubscriptionGroup: (groupId: string) => record('addToSubscriptionGroup', { groupId }),
};
