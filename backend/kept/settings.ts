import { collection } from './collection.ts';

/** What the backend itself remembers from one start to the next. */
export const settings = collection<{ id: string; value: string }>('setting');
