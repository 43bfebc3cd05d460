import type { BaseQueryFn } from '@reduxjs/toolkit/query';

import { within } from '~/utils/within';

/** Maximum time to wait for other changes. Slower ones may never get a response. */
const LONGEST_CHANGE_MS = 10_000;

/**
 * Reloads changed data immediately. By default, RTK Query first waits for all running requests, and a lost
 * one can delay that by minutes. Reloading only waits for other changes: otherwise, a new favourite that is
 * still being saved would disappear for a moment.
 */
export function reloadAfterChanges<Args, Failure, Options extends object, Meta extends object>(
  ask: BaseQueryFn<Args, unknown, Failure, Options, Meta>,
) {
  const changes = new Set<unknown>();
  const baseQuery: typeof ask = async (args, api, extraOptions) => {
    if (api.startReason === 'invalidation' && changes.size > 0)
      await within(LONGEST_CHANGE_MS, Promise.allSettled(changes));
    const answer = ask(args, api, extraOptions);
    if (api.type === 'query') return answer;
    changes.add(answer);
    try {
      return await answer;
    } finally {
      changes.delete(answer);
    }
  };
  return { invalidationBehavior: 'immediately', baseQuery } as const;
}
