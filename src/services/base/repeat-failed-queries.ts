import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import { isRefused } from './fetch-error';
import { onServiceClients, type ServiceClient } from './service-registry';

interface Cache {
  queries: Readonly<
    Record<
      string,
      | {
          status: string;
          startedTimeStamp?: number;
          endpointName?: string;
          originalArgs?: unknown;
          /**
           * Only for queries with several pages: whether the last request was for the next or the previous
           * page.
           */
          direction?: string;
          error?: unknown;
        }
      | undefined
    >
  >;
}

type State = Readonly<Record<string, Cache | undefined>>;
type Thunk<Result> = ThunkAction<Result, unknown, unknown, UnknownAction>;
type Endpoint = { initiate: (question: unknown, options: object) => Thunk<unknown> };

const clients: ServiceClient[] = [];
onServiceClients((joined) => clients.push(...joined));

/**
 * A request without a response counts as lost after this time. If a phone changes its network, responses to
 * earlier requests may never arrive.
 */
const LONGEST_WAIT_MS = 15_000;

/**
 * Repeats queries that have failed or were lost, if a screen still uses them. Skips those that the service
 * refused.
 */
export const repeatFailedQueries = (): Thunk<void> => (dispatch, getState) => {
  for (const { reducerPath, util, endpoints } of clients) {
    const subscribers = dispatch(util.getMiddlewareState());
    const { queries = {} } = (getState() as State)[reducerPath] ?? {};
    for (const [key, query] of Object.entries(queries)) {
      if (!query || !subscribers?.getSubscriptionCount(key)) continue;
      const hasFailed = query.status === 'rejected' && !isRefused(query.error);
      const isLost =
        query.status === 'pending' && Date.now() - (query.startedTimeStamp ?? 0) > LONGEST_WAIT_MS;
      if (!hasFailed && !isLost) continue;
      const endpoint = (endpoints as Record<string, Endpoint>)[query.endpointName ?? ''];
      if (!endpoint) continue;
      const options = { subscribe: false, forceRefetch: true, direction: query.direction };
      const ask = () => void dispatch(endpoint.initiate(query.originalArgs, options));
      const running = dispatch(
        util.getRunningQueryThunk(query.endpointName as never, query.originalArgs as never),
      );
      running?.abort();
      if (running) void running.then(ask);
      else ask();
    }
  }
};
