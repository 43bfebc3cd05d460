import { recordVendorCall } from '~/platform/vendor-calls';
import { createAnonymousId } from '~/platform/vendor-calls/anonymous-id';

type Properties = Readonly<Record<string, unknown>>;

/**
 * One project of the product-analytics service. It remembers the user, and adds the super properties to every
 * event.
 */
export interface ProductAnalytics {
  getDistinctId(): Promise<string>;
  identify(userId: string): Promise<void>;
  /** From now on, data that were recorded under `alias` belong to the user. */
  alias(alias: string, userId: string): void;
  setPeopleProperties(properties: Properties): void;
  registerSuperProperties(properties: Properties): void;
  clearSuperProperties(): void;
  track(name: string, properties: Properties): void;
  /** Adds a `duration` to the next event with this name: the seconds since this call. */
  timeEvent(name: string): void;
  /** Continues with a new anonymous user. */
  reset(): void;
}

interface ProjectOptions {
  project: 'classic' | 'freemium';
  token: string;
  trackAutomaticEvents: boolean;
}

export async function openProductAnalytics({
  project,
  ...options
}: ProjectOptions): Promise<ProductAnalytics> {
  const record = (operation: string, details?: Properties) =>
    recordVendorCall(`product-analytics-${project}`, operation, details);
  const clocks = new Map<string, number>();
  let distinctId = createAnonymousId();
  let superProperties: Properties = {};

  record('open', options);
  return {
    getDistinctId: async () => distinctId,
    async identify(userId) {
      distinctId = userId;
      record('identify', { userId });
    },
    alias: (alias, userId) => record('alias', { alias, userId }),
    setPeopleProperties: (properties) => record('setPeopleProperties', { distinctId, properties }),
    registerSuperProperties(properties) {
      superProperties = { ...superProperties, ...properties };
      record('registerSuperProperties', properties);
    },
    clearSuperProperties() {
      superProperties = {};
      record('clearSuperProperties');
    },
    track(name, properties) {
      const startedAt = clocks.get(name);
      clocks.delete(name);
      const duration = startedAt === undefined ? {} : { duration: (Date.now() - startedAt) / 1000 };
      record('track', { name, distinctId, properties: { ...superProperties, ...properties, ...duration } });
    },
    timeEvent: (name) => void clocks.set(name, Date.now()),
    reset() {
      distinctId = createAnonymousId();
      clocks.clear();
      record('reset');
    },
  };
}
