import { RTKQFetchError } from './fetch-error';

interface EndpointResult<Data> {
  status?: string;
  data?: Data;
  error?: unknown;
}

type StartedQuery<Data> = PromiseLike<EndpointResult<Data>> & { unsubscribe: () => void };
type StartedMutation<Data> = PromiseLike<EndpointResult<Data>> & { reset: () => void };

// Any `dispatch` that accepts thunks.
type DispatchThunk = (action: never) => unknown;

function getData<Data>({ data, error }: EndpointResult<Data>): NonNullable<Data> {
  if (error) throw new RTKQFetchError(error);
  if (data === undefined || data === null) throw new Error('No data returned from API call');
  return data;
}

/** Whether `repeatFailedQueries` has aborted the request. It may have started a new one by now. */
export const wasReplaced = ({ status, error }: EndpointResult<unknown>) =>
  status === 'pending' || (error as Partial<Error> | undefined)?.name === 'AbortError';

/** Runs a query outside a component and returns its data. Throws `RTKQFetchError` if the request fails. */
export async function dispatchQuery<Data>(
  dispatch: DispatchThunk,
  action: (...args: never[]) => StartedQuery<Data>,
): Promise<NonNullable<Data>> {
  for (;;) {
    const query = dispatch(action as never) as StartedQuery<Data>;
    try {
      const result = await query;
      if (!wasReplaced(result)) return getData(result);
    } finally {
      query.unsubscribe();
    }
  }
}

/** Runs a mutation outside a component and returns its data. Throws `RTKQFetchError` if the request fails. */
export async function dispatchMutation<Data>(
  dispatch: DispatchThunk,
  action: (...args: never[]) => StartedMutation<Data>,
): Promise<NonNullable<Data>> {
  const mutation = dispatch(action as never) as StartedMutation<Data>;
  try {
    return getData(await mutation);
  } finally {
    mutation.reset();
  }
}
