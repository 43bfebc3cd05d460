import { recordVendorCall } from '~/platform/vendor-calls';

export interface PerformanceTrace {
  putAttribute(name: string, value: string): void;
  stop(): void;
}

export function logScreenView(screen: { screen_name: string; screen_class: string }) {
  recordVendorCall('usage-metrics', 'logScreenView', screen);
}

export function startPerformanceTrace(name: string): PerformanceTrace {
  const attributes: Record<string, string> = {};
  const startedAt = Date.now();
  return {
    putAttribute(attribute, value) {
      attributes[attribute] = value;
    },
    stop: () =>
      recordVendorCall('usage-metrics', 'performanceTrace', {
        name,
        attributes,
        milliseconds: Date.now() - startedAt,
      }),
  };
}
