import { createAsyncThunk } from '@reduxjs/toolkit';

import { describeFailure } from '~/services/base/create-service-thunk';
import type { RootState } from '~/store/root-reducer';
import type { AppDispatch } from '~/store/store';

interface Reach {
  dispatch: AppDispatch;
  getState: () => RootState;
}

/** A thunk that sends what a task has gathered in the store. It ends rejected with a message that can be shown, if there is one. */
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
