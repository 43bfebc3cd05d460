import { createAsyncThunk, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';

import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { extractErrorMessage, isTooLate, isUnanswered, RTKQFetchError, UNKNOWN_ERROR } from './fetch-error';

export interface ServiceThunkApi<State = unknown> {
  dispatch: ThunkDispatch<unknown, unknown, UnknownAction>;
  getState: () => State;
}

/**
 * Creates a thunk. If it fails, it is rejected with a message for the member, or with `undefined` if there is
 * none.
 */
export const createServiceThunk = <Result, Argument = void, State = unknown>(
  type: string,
  work: (argument: Argument, api: ServiceThunkApi<State>) => Promise<Result>,
) =>
  createAsyncThunk<
    Result,
    Argument,
    { state: State; rejectValue: string | undefined; rejectedMeta: { isTooLate: boolean } }
  >(type, (argument, { dispatch, getState, rejectWithValue }) =>
    work(argument, { dispatch, getState }).catch((error: unknown) =>
      rejectWithValue(describeFailure(error), { isTooLate: isTooLate(error) }),
    ),
  );

/**
 * Returns a message for the member, or `undefined` if the error contains none. The caller then needs a
 * message of its own.
 */
export function describeFailure(error: unknown): string | undefined {
  // The browser's own message for network errors wouldn't help members.
  if (isUnanswered(error)) return t('error-messages.network-error');
  if (isTooLate(error)) return extractErrorMessage((error as Error).cause);
  // The response can't be parsed, so it probably didn't come from the service.
  if (error instanceof RTKQFetchError && error.status === 'PARSING_ERROR') return undefined;
  const message = error instanceof Error ? error.message : String(error);
  return message === '' || message === UNKNOWN_ERROR ? undefined : message;
}
