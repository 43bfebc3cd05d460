import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Where the offer to refer friends is shown: in the profile or on the home tab. */
export type ReferralSituation = 'app-menu' | 'banner';

export interface ReferralOffer {
  url: string;
}

export type ReferralState = { [Situation in ReferralSituation]?: ReferralOffer } & {
  /**
   * When the member last tapped the banner, in ISO 8601 format. Afterwards, the home tab hides it for a
   * while.
   */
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
