/** Stands for a missing error message. */
export const UNKNOWN_ERROR = 'Unknown error';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/**
 * Returns the message of an error, or `UNKNOWN_ERROR` if it has none. A message from the server comes first.
 */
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

const hasStatus =
  (status: number | string) =>
  (failure: unknown): boolean =>
    isRecord(failure) && failure.status === status;

/**
 * Whether a request got no response. The server may have carried it out all the same. False for aborted
 * requests.
 */
export const isUnanswered = (failure: unknown): boolean =>
  (hasStatus('FETCH_ERROR')(failure) || hasStatus('TIMEOUT_ERROR')(failure)) &&
  !extractErrorMessage(failure).includes('AbortError');

export const isNotFound = hasStatus(404);

/** Whether the service refused the request because nobody is signed in, or the login has expired. */
export const isUnauthorised = hasStatus(401);

/** Whether the service refused the request. Sending the same request again wouldn't help. */
export const isRefused = (failure: unknown): boolean =>
  isRecord(failure) && typeof failure.status === 'number' && failure.status >= 400 && failure.status < 500;

/**
 * Status with which services refuse something that was possible earlier. The response contains a message for
 * the member.
 */
export const TOO_LATE = 409;

export const isTooLate = hasStatus(TOO_LATE);

/**
 * Status with which services refuse a change if another phone has changed the data since the member loaded
 * it.
 */
export const CHANGED_SINCE = 412;

/**
 * Returns the stored version, which a `CHANGED_SINCE` response contains. Returns `undefined` for other
 * errors.
 */
export function newerVersionIn<Stored>(failure: unknown): Stored | undefined {
  const refusal = failure instanceof Error ? failure.cause : failure;
  return isRecord(refusal) && refusal.status === CHANGED_SINCE ? (refusal.data as Stored) : undefined;
}

/**
 * Sends a request, and sends it again if no response arrives. `saysDone` tells whether the second error means
 * that the first request was successful.
 */
export async function sendTwiceIfLost(
  send: () => Promise<unknown>,
  saysDone: (failure: unknown) => boolean,
): Promise<void> {
  try {
    await send();
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
    await send().catch(acceptIf(saysDone));
  }
}

const acceptIf = (isAccepted: (failure: unknown) => boolean) => (failure: unknown) => {
  if (!isAccepted(failure)) throw failure;
};

/**
 * Deletes something. "Not found" counts as a success: an earlier request may have deleted it, and its
 * response was lost.
 */
export const deleteSurely = (remove: () => Promise<unknown>): Promise<void> =>
  sendTwiceIfLost(remove, isNotFound).catch(acceptIf(isNotFound));

/** Thrown if a service request outside a component fails. */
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
