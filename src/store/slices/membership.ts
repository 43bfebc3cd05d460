import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface MembershipState {
  /** Status from the membership service, or "error" if the request failed. */
  membershipStatus: string | null;
  /** Whether the member's plan belongs to the membership tier. Missing until this is known. */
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
