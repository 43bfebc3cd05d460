import { createAsyncThunk } from '@reduxjs/toolkit';

import { describeFailure } from '~/services/base/create-service-thunk';
import type { RootState } from '~/store/root-reducer';
import type { AppDispatch } from '~/store/store';

interface Reach {
  dispatch: AppDispatch;
  getState: () => RootState;
}

/**
 * Creates a thunk that sends what the screens of a task have collected in the store. If it fails, it rejects
 * with a message for the member, or with `undefined` if there is none.
 */
export const createTaskThunk = <Result, Argument = void>(
  type: string,
  work: (argument: Argument, reach: Reach) => Promise<Result>,
) =>
  createAsyncThunk<
    Result,
    Argument,
    { state: RootState; dispatch: AppDispatch; rejectValue: string | undefined }
  >(type, (argument, { dispatch, getState, rejectWithValue }) =>
    work(argument, { dispatch, getState }).catch((error: unknown) => rejectWithValue(describeFailure(error))),
  );
