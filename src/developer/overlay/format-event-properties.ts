import type { AnalyticsEventRecord } from '~/store/slices/dev';

/** Returns the names and values of an event's properties, in their original order. */
export const formatEventProperties = (
  properties: AnalyticsEventRecord['properties'],
): [name: string, value: string][] =>
  Object.entries(properties).map(([name, value]) => [name, describe(value)]);

function describe(value: unknown): string {
  if (value === undefined || value === null) return '';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}
