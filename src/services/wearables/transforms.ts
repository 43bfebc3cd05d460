import { getFormattedNumeric, getFormattedTime } from './formatters';

export interface ServerWearableRecord {
  type: string;
  /** Seconds of sleep, or a count of steps. */
  value: number;
  synced_at?: string;
  synced_from?: string;
}

const KINDS = {
  SLEEP: { title: 'Sleep', iconName: 'Sleep', converter: getFormattedTime },
  STEPS: { title: 'Steps', iconName: 'Walk', converter: getFormattedNumeric },
} as const;

export interface WearableItem {
  type: keyof typeof KINDS;
  title: string;
  iconName: 'Sleep' | 'Walk';
  /** Writes the value for the screen. */
  converter: (value: number) => string;
  value: number;
  synced_at?: string;
  sync_source?: string;
}

const isKnown = (type: string): type is WearableItem['type'] => Object.keys(KINDS).includes(type);

/** What the readiness screen shows of a day; all that it has no place for is left out. */
export const transformGetWearableDataResponse = (
  records: ServerWearableRecord[] | null | undefined,
): WearableItem[] =>
  (records ?? []).flatMap(({ type, value, synced_at, synced_from }) =>
    isKnown(type) ? [{ ...KINDS[type], type, value, synced_at, sync_source: synced_from }] : [],
  );
