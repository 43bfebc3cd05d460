import { createAsyncThunk, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';

import '~/translations/en/shared';
import { t } from '~/translations/i18n';

import { RTKQFetchError, UNKNOWN_ERROR } from './fetch-error';

type Dispatch = ThunkDispatch<unknown, unknown, UnknownAction>;

/** A thunk that, when a service fails, ends rejected with a message that can be shown, if there is one. */
export const createServiceThunk = <Result, Argument = void>(
  type: string,
  work: (argument: Argument, dispatch: Dispatch) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, { rejectValue: string | undefined }>(
    type,
    (argument, { dispatch, rejectWithValue }) =>
      work(argument, dispatch).catch((error: unknown) => rejectWithValue(describeFailure(error))),
  );

/** What to tell a member of it. Without a word from the service, the caller knows best what went wrong. */
export function describeFailure(error: unknown): string | undefined {
  // Browsers have words of their own for it, which tell members nothing.
  const isUnanswered = error instanceof RTKQFetchError && error.status === 'FETCH_ERROR';
  if (isUnanswered) return t('error-messages.network-error');
  const message = error instanceof Error ? error.message : String(error);
  return message === UNKNOWN_ERROR ? undefined : message;
}
