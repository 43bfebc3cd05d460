import type { Middleware, Reducer, ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { ApiMiddlewareState } from '@reduxjs/toolkit/query';

type Thunk<Result> = ThunkAction<Result, unknown, unknown, UnknownAction>;

export interface ServiceClient {
  reducerPath: string;
  reducer: Reducer;
  middleware: Middleware;
  util: {
    resetApiState: () => UnknownAction;
    getRunningMutationsThunk: () => Thunk<readonly PromiseLike<unknown>[]>;
    getMiddlewareState: () => Thunk<ApiMiddlewareState | undefined>;
    getRunningQueryThunk: (
      endpointName: never,
      question: never,
    ) => Thunk<(PromiseLike<unknown> & { abort: () => void }) | undefined>;
  };
  endpoints: object;
}

type Listener = (clients: readonly ServiceClient[]) => void;

const clients: ServiceClient[] = [];
const listeners = new Set<Listener>();

/** Gives a service client its place in the store, as soon as the code that calls the service is loaded. */
export function joinStore(client: ServiceClient) {
  clients.push(client);
  listeners.forEach((listener) => listener([client]));
}

/** Forgets what every service has told: what is in view is asked for anew. */
export const forgetAnswers = (): Thunk<Promise<unknown>> => (dispatch) =>
  Promise.all(
    clients.map(async ({ util }) => {
      // What the member is still saving would be called off.
      await Promise.allSettled(dispatch(util.getRunningMutationsThunk()));
      dispatch(util.resetApiState());
    }),
  );

/** Calls the listener with the clients there are, then with each that joins, until told to stop. */
export function onServiceClients(listener: Listener) {
  listener(clients);
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
