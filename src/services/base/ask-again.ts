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
          /** Of the page that was asked for last, where there are several. */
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

/** A phone that changes its network hears nothing more of what it had asked before. */
const LONGEST_WAIT_MS = 15_000;

/** Asks again for all that failed, or that never came, and that a screen still waits for. */
export const askAgain = (): Thunk<void> => (dispatch, getState) => {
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
