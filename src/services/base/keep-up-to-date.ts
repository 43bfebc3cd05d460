import type { BaseQueryFn } from '@reduxjs/toolkit/query';

import { within } from '~/utils/within';

/** A change that takes longer may get no answer at all. */
const LONGEST_CHANGE_MS = 10_000;

/**
 * What a write has changed is asked for again at once. The kit would first wait until nothing else is under way, which a
 * request without an answer puts off by minutes. Only other changes are waited for: a heart given meanwhile would go out
 * for a moment.
 */
export function keepUpToDate<Args, Failure, Options extends object, Meta extends object>(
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
