import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface MembershipState {
  /** As the membership service last told it, or "error" when it could not be asked. */
  membershipStatus: string | null;
  /** Whether the plan is of the membership tier; absent until known. */
  isMembershipTier?: boolean;
}

const initialState: MembershipState = { membershipStatus: null };

export const membershipSlice = createSlice({
  name: 'membership',
  initialState,
  reducers: {
    setMembershipStatus(state, { payload }: PayloadAction<string>) {
      state.membershipStatus = payload;
    },
    setIsMembershipTier(state, { payload }: PayloadAction<boolean>) {
      state.isMembershipTier = payload;
    },
  },
});

export const { setMembershipStatus, setIsMembershipTier } = membershipSlice.actions;
