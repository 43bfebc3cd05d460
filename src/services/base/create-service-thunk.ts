import { createAsyncThunk, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';

import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { extractErrorMessage, isTooLate, isUnanswered, RTKQFetchError, UNKNOWN_ERROR } from './fetch-error';

export interface ServiceThunkApi<State = unknown> {
  dispatch: ThunkDispatch<unknown, unknown, UnknownAction>;
  getState: () => State;
}

/** A thunk that, when a service fails, ends rejected with a message that can be shown, if there is one. */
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

/** What to tell a member of it. Without a word from the service, the caller knows best what went wrong. */
export function describeFailure(error: unknown): string | undefined {
  // Browsers have words of their own for it, which tell members nothing.
  if (isUnanswered(error)) return t('error-messages.network-error');
  if (isTooLate(error)) return extractErrorMessage((error as Error).cause);
  // Something between has answered in place of the service.
  if (error instanceof RTKQFetchError && error.status === 'PARSING_ERROR') return undefined;
  const message = error instanceof Error ? error.message : String(error);
  return message === '' || message === UNKNOWN_ERROR ? undefined : message;
}
