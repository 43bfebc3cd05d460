import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { MemberProfile } from '~/domain/test-programme/member';
import { withEffectiveCohort, type Study } from '~/domain/test-programme/study';
import { AppException } from '~/utils/app-exception';

/** A member's profile with only the primary study. */
export type ClassicMember = Omit<MemberProfile, 'studies'> & { studies: [Study] };

export interface InitialTestResultsDates {
  bloodFatShippedAt?: string;
  bloodSugarShippedAt?: string;
  microbiomeShippedAt?: string;
}

export interface AuthState {
  user?: ClassicMember;
  /** When the member's first results were shipped. Those for gut health may come from a retest. */
  initialTestResultsDates: InitialTestResultsDates;
  /** Username of another member. Service calls then request their data instead of the signed-in member's. */
  emulateUser?: string;
}

const initialState: AuthState = { initialTestResultsDates: {} };

export const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setUser(state, { payload }: PayloadAction<MemberProfile>) {
      const [study] = payload.studies;
      if (!study) throw new AppException('The member has no study');
      state.user = { ...payload, studies: [withEffectiveCohort(study)] };
    },
    setStudy(state, { payload }: PayloadAction<Study>) {
      if (state.user) state.user.studies = [withEffectiveCohort(payload)];
    },
    setEmulateUser(state, { payload }: PayloadAction<string | undefined>) {
      state.emulateUser = payload;
    },
    setInitialTestResultsDates(state, { payload }: PayloadAction<InitialTestResultsDates>) {
      state.initialTestResultsDates = payload;
    },
  },
});

export const { setUser, setStudy, setEmulateUser, setInitialTestResultsDates } = authSlice.actions;
