import { collection } from './collection.ts';

/** The day on which a member begins a retest, by the id of its testing configuration. */
export const retestStarts = collection<{ id: string; username: string; startAt: string }>('retest_start', [
  'username',
]);
