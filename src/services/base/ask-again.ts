import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';

import { isRefused } from './fetch-error';
import { onServiceClients, type ServiceClient } from './service-registry';

interface Cache {
  queries: Readonly<
    Record<
      string,
      { status: string; endpointName?: string; originalArgs?: unknown; error?: unknown } | undefined
    >
  >;
}

type State = Readonly<Record<string, Cache | undefined>>;
type Thunk<Result> = ThunkAction<Result, unknown, unknown, UnknownAction>;
type Endpoint = { initiate: (question: unknown, options: object) => Thunk<unknown> };

const clients: ServiceClient[] = [];
onServiceClients((joined) => clients.push(...joined));

/** Asks again for all that failed and that a screen still waits for. */
export const askAgain = (): Thunk<void> => (dispatch, getState) => {
  for (const { reducerPath, util, endpoints } of clients) {
    const subscribers = dispatch(util.getMiddlewareState());
    const { queries = {} } = (getState() as State)[reducerPath] ?? {};
    for (const [key, query] of Object.entries(queries)) {
      if (query?.status !== 'rejected' || isRefused(query.error)) continue;
      if (!subscribers?.getSubscriptionCount(key)) continue;
      const endpoint = (endpoints as Record<string, Endpoint>)[query.endpointName ?? ''];
      if (endpoint) dispatch(endpoint.initiate(query.originalArgs, { subscribe: false, forceRefetch: true }));
    }
  }
};
