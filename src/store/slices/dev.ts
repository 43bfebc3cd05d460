import { createSlice, prepareAutoBatched, type PayloadAction } from '@reduxjs/toolkit';

export interface RequestRecord {
  method: string;
  url: string;
  /** Missing if there was no response. */
  status?: number;
  /** Missing if there was no response, and `null` if the response had no trace id. */
  traceId?: string | null;
  startTime: string;
  endTime: string;
}

export interface AnalyticsEventRecord {
  name: string;
  timestamp: string;
  properties: Record<string, unknown>;
}

export interface DevState {
  logs: RequestRecord[];
  isFPSCounterVisible: boolean;
  analyticsEvents: AnalyticsEventRecord[];
  isAnalyticsPanelVisible: boolean;
}

const MOST_REQUESTS = 100;
const MOST_EVENTS = 50;

const initialState: DevState = {
  logs: [],
  isFPSCounterVisible: false,
  analyticsEvents: [],
  isAnalyticsPanelVisible: false,
};

/** Data for the developer screens. Not recorded in production builds. */
export const devSlice = createSlice({
  name: 'dev',
  initialState,
  reducers: {
    // Batched, because otherwise each response and event would notify all screens a second time.
    addRequestInfo: {
      prepare: prepareAutoBatched<RequestRecord>(),
      reducer(state, { payload }: PayloadAction<RequestRecord>) {
        if (state.logs.length >= MOST_REQUESTS) state.logs.shift();
        state.logs.push(payload);
      },
    },
    clearRequestLog(state) {
      state.logs = [];
    },
    toggleFPSCounter(state) {
      state.isFPSCounterVisible = !state.isFPSCounterVisible;
    },
    addAnalyticsEvent: {
      prepare: prepareAutoBatched<AnalyticsEventRecord>(),
      reducer(state, { payload }: PayloadAction<AnalyticsEventRecord>) {
        if (state.analyticsEvents.length >= MOST_EVENTS) state.analyticsEvents.shift();
        state.analyticsEvents.push(payload);
      },
    },
    clearAnalyticsEvents(state) {
      state.analyticsEvents = [];
    },
    toggleAnalyticsPanel(state) {
      state.isAnalyticsPanelVisible = !state.isAnalyticsPanelVisible;
    },
  },
});

export const {
  addRequestInfo,
  clearRequestLog,
  toggleFPSCounter,
  addAnalyticsEvent,
  clearAnalyticsEvents,
  toggleAnalyticsPanel,
} = devSlice.actions;
