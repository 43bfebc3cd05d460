import { createSlice } from '@reduxjs/toolkit';

export interface AuthState {
  /** The member whose data every service call asks for, in place of the signed-in one. */
  emulateUser?: string;
}

const initialState: AuthState = {};

export const authSlice = createSlice({ name: 'auth', initialState, reducers: {} });
