import { collection } from './collection.ts';

/** When a member begins a retest, as the app sent it, by the id of its testing configuration. */
export const retestStarts = collection<{ id: string; username: string; startAt: string }>('retest_start', [
  'username',
]);
