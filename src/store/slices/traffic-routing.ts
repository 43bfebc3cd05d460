import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const TrafficAPIEnum = {
  /** Each client uses the host of its own base URL. */
  SPLIT_API: 'split_api',
  /** Calls to the monolith and the gateway use the unified host. */
  API_KIV_COM: 'api_kiv_com',
} as const;
export type TrafficAPIEnum = (typeof TrafficAPIEnum)[keyof typeof TrafficAPIEnum];

export interface TrafficRoutingState {
  currentAPI: TrafficAPIEnum;
}

const initialState: TrafficRoutingState = { currentAPI: TrafficAPIEnum.SPLIT_API };

export const trafficRoutingSlice = createSlice({
  name: 'trafficRouting',
  initialState,
  reducers: {
    setTrafficRoutingAPI(state, { payload }: PayloadAction<TrafficAPIEnum>) {
      state.currentAPI = payload;
    },
  },
});

export const { setTrafficRoutingAPI } = trafficRoutingSlice.actions;
