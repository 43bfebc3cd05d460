import { collection } from './collection.ts';

/** What a member's phone or watch measured in one local day. */
export interface WearableDay {
  id: string;
  username: string;
  day: string;
  syncedAt: string;
  records: { type: 'SLEEP' | 'STEPS'; /** Seconds, or a count. */ value: number; source: string }[];
}

export const wearableDays = collection<WearableDay>('wearable_day', [['username', 'day']]);
