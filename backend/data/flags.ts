import { collection } from './collection.ts';

export interface Flag {
  /** The flag's key. */
  id: string;
  variation: string;
  variables?: Record<string, unknown>;
}

/** Flags that somebody set by hand; all others are as in routes/flags.ts. */
export const flags = collection<Flag>('flag');
