/** In place of words that nobody gave. */
export const UNKNOWN_ERROR = 'Unknown error';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** A text for any failure, the words of the server or of the exception before any other. */
export function extractErrorMessage(failure: unknown): string {
  if (typeof failure === 'string') return failure;
  if (!isRecord(failure)) return UNKNOWN_ERROR;
  const fromServer = isRecord(failure.data)
    ? (failure.data.message ?? failure.data.error ?? failure.data.detail)
    : failure.data;
  const found = [fromServer, failure.error, failure.message].find(
    (text) => typeof text === 'string' && text !== '',
  );
  return typeof found === 'string' ? found : UNKNOWN_ERROR;
}

/** Nobody knows whether such a call was carried out. */
export const isUnanswered = (failure: unknown): boolean =>
  failure instanceof RTKQFetchError &&
  (failure.status === 'FETCH_ERROR' || failure.status === 'TIMEOUT_ERROR') &&
  !failure.isAbortError;

export const isNotFound = (failure: unknown): boolean => isRecord(failure) && failure.status === 404;

/** The service won't answer the same question otherwise, however often it is asked. */
export const isRefused = (failure: unknown): boolean =>
  isRecord(failure) && typeof failure.status === 'number' && failure.status >= 400 && failure.status < 500;

/** For deletions: what isn't there was deleted before, by a try whose answer was lost. */
function acceptNotFound(failure: unknown) {
  if (!isNotFound(failure)) throw failure;
}

/** Deletes something. When no answer comes it asks once more: the thing may be gone already. */
export async function deleteSurely(remove: () => Promise<unknown>): Promise<void> {
  await remove()
    .catch((failure: unknown) => {
      if (!isUnanswered(failure)) throw failure;
      return remove();
    })
    .catch(acceptNotFound);
}

/** Buys something. When no answer comes it asks once more: nobody pays twice for what is bought already. */
export async function buySurely<Result extends { error?: unknown }>(
  buy: () => PromiseLike<Result>,
): Promise<Result> {
  const first = await buy();
  return first.error && isUnanswered(new RTKQFetchError(first.error)) ? buy() : first;
}

/** The one error of a failed service call made outside a screen. */
export class RTKQFetchError extends Error {
  readonly name = 'RTKQFetchError';
  readonly status: number | string;
  readonly isAbortError: boolean;

  constructor(failure: unknown) {
    const record = isRecord(failure) ? failure : {};
    const message = 'error' in record ? String(record.error) : record.message;
    super(typeof message === 'string' && message !== '' ? message : UNKNOWN_ERROR, { cause: failure });
    this.status =
      typeof record.status === 'number' || typeof record.status === 'string' ? record.status : 'unknown';
    this.isAbortError = this.message.includes('AbortError');
  }
}
