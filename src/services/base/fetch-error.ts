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

const hasStatus =
  (status: number | string) =>
  (failure: unknown): boolean =>
    isRecord(failure) && failure.status === status;

/** Nobody knows whether such a call was carried out. */
export const isUnanswered = (failure: unknown): boolean =>
  (hasStatus('FETCH_ERROR')(failure) || hasStatus('TIMEOUT_ERROR')(failure)) &&
  !extractErrorMessage(failure).includes('AbortError');

export const isNotFound = hasStatus(404);

/** Whoever asks holds no login, or one that is over. */
export const isUnauthorised = hasStatus(401);

/** The service won't answer the same question otherwise, however often it is asked. */
export const isRefused = (failure: unknown): boolean =>
  isRecord(failure) && typeof failure.status === 'number' && failure.status >= 400 && failure.status < 500;

/** So services refuse what was possible before. They say why in words for the member. */
export const TOO_LATE = 409;

export const isTooLate = hasStatus(TOO_LATE);

/** So services refuse to change what another phone has changed since the member saw it. */
export const CHANGED_SINCE = 412;

/** The thing as it is stored by now, which comes with such a refusal. */
export function newerVersionIn<Stored>(failure: unknown): Stored | undefined {
  const refusal = failure instanceof Error ? failure.cause : failure;
  return isRecord(refusal) && refusal.status === CHANGED_SINCE ? (refusal.data as Stored) : undefined;
}

/** Sends a request once more when no answer comes. What the second one fails with may say that the first has done it. */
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

/** Deletes something. What isn't there was deleted before, by a try whose answer was lost. */
export const deleteSurely = (remove: () => Promise<unknown>): Promise<void> =>
  sendTwiceIfLost(remove, isNotFound).catch(acceptIf(isNotFound));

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
