import { RTKQFetchError } from './fetch-error';

interface EndpointResult<Data> {
  data?: Data;
  error?: unknown;
}

type StartedQuery<Data> = PromiseLike<EndpointResult<Data>> & { unsubscribe: () => void };
type StartedMutation<Data> = PromiseLike<EndpointResult<Data>> & { reset: () => void };

// A started endpoint is a thunk of the kit; any dispatch that takes thunks runs it.
type DispatchThunk = (action: never) => unknown;

function getData<Data>({ data, error }: EndpointResult<Data>): NonNullable<Data> {
  if (error) throw new RTKQFetchError(error);
  if (data === undefined || data === null) throw new Error('No data returned from API call');
  return data;
}

/** Runs a query outside a screen and gives its data, or raises `RTKQFetchError`. */
export async function dispatchQuery<Data>(
  dispatch: DispatchThunk,
  action: (...args: never[]) => StartedQuery<Data>,
): Promise<NonNullable<Data>> {
  const query = dispatch(action as never) as StartedQuery<Data>;
  try {
    return getData(await query);
  } finally {
    query.unsubscribe();
  }
}

/** Runs a mutation outside a screen and gives its data, or raises `RTKQFetchError`. */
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
