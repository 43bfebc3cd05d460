/** 12345 gives "12,345". */
export const getFormattedNumeric = (value: number): string =>
  value < 1000 ? String(value) : value.toLocaleString('en-US');

/** 3660 gives "1h 1m". */
export const getFormattedTime = (seconds: number): string =>
  `${Math.floor(seconds / 3600)}h ${Math.floor((seconds % 3600) / 60)}m`;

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
  /** Formats `value` for the screen. */
  converter: (value: number) => string;
  value: number;
  synced_at?: string;
  sync_source?: string;
}

const isKnown = (type: string): type is WearableItem['type'] => Object.keys(KINDS).includes(type);

/** Returns the steps and the sleep of a day for the readiness screen. Leaves out all other records. */
export const transformGetWearableDataResponse = (
  records: ServerWearableRecord[] | null | undefined,
): WearableItem[] =>
  (records ?? []).flatMap(({ type, value, synced_at, synced_from }) =>
    isKnown(type) ? [{ ...KINDS[type], type, value, synced_at, sync_source: synced_from }] : [],
  );
