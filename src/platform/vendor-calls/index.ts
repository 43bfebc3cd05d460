// Stands in for vendors' services. Nothing is sent: the latest calls are kept in memory, for tests.

export type Vendor =
  | 'product-analytics-classic'
  | 'product-analytics-freemium'
  | 'usage-metrics'
  | 'marketing-messages'
  | 'install-attribution'
  | 'feature-flags'
  | 'support-chat'
  | 'crash-reports'
  | 'ad-measurement';

export interface VendorCall {
  vendor: Vendor;
  operation: string;
  details: Readonly<Record<string, unknown>>;
  time: string;
}

const MOST_CALLS = 300;

const calls: VendorCall[] = [];

export function recordVendorCall(vendor: Vendor, operation: string, details: VendorCall['details'] = {}) {
  if (calls.length >= MOST_CALLS) calls.shift();
  calls.push({ vendor, operation, details, time: new Date().toISOString() });
}

export const getVendorCalls = (vendor?: Vendor): readonly VendorCall[] =>
  vendor === undefined ? calls : calls.filter((call) => call.vendor === vendor);

export function clearVendorCalls() {
  calls.length = 0;
}
