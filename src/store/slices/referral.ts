import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Where an offer to refer friends stands: in the profile, or on the home tab. */
export type ReferralSituation = 'app-menu' | 'banner';

export interface ReferralOffer {
  url: string;
}

export type ReferralState = { [Situation in ReferralSituation]?: ReferralOffer } & {
  /** The home tab keeps quiet for a while after a tap; ISO 8601. */
  referralBannerTappedAt?: string;
};

const initialState: ReferralState = {};

export const referralSlice = createSlice({
  name: 'referral',
  initialState,
  reducers: {
    setReferralOffer(
      state,
      { payload }: PayloadAction<{ situation: ReferralSituation; offer?: ReferralOffer }>,
    ) {
      state[payload.situation] = payload.offer;
    },
    setReferralBannerTappedAt: {
      prepare: (moment: Date) => ({ payload: moment.toISOString() }),
      reducer(state, { payload }: PayloadAction<string>) {
        state.referralBannerTappedAt = payload;
      },
    },
  },
});

export const { setReferralOffer, setReferralBannerTappedAt } = referralSlice.actions;
