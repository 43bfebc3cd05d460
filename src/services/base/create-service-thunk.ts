import { createAsyncThunk, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';

type Dispatch = ThunkDispatch<unknown, unknown, UnknownAction>;

/** A thunk that, when a service fails, ends rejected with a message that can be shown. */
export const createServiceThunk = <Result, Argument = void>(
  type: string,
  work: (argument: Argument, dispatch: Dispatch) => Promise<Result>,
) =>
  createAsyncThunk<Result, Argument, { rejectValue: string }>(
    type,
    (argument, { dispatch, rejectWithValue }) =>
      work(argument, dispatch).catch((error: unknown) =>
        rejectWithValue(error instanceof Error ? error.message : String(error)),
      ),
  );
