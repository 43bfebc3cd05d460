import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export type ModularResultsType = 'metabolic' | 'microbiome' | 'all-results';

export interface ResultsPlaybackState {
  /** The celebration that the member opened last, and can still return to. */
  celebrationScreen?: ModularResultsType;
  shouldShowModularResultsPlaybackModal: boolean;
  hasSeenModularResultsPlaybackModal: boolean;
}

const initialState: ResultsPlaybackState = {
  shouldShowModularResultsPlaybackModal: false,
  hasSeenModularResultsPlaybackModal: false,
};

export const resultsPlaybackSlice = createSlice({
  name: 'resultsPlayback',
  initialState,
  reducers: {
    setCelebrationScreen(state, { payload }: PayloadAction<ModularResultsType | undefined>) {
      state.celebrationScreen = payload;
    },
    /** Shows or hides the modal. After that, it doesn't appear by itself again until the app restarts. */
    setShouldShowModularResultsPlaybackModal(state, { payload }: PayloadAction<boolean>) {
      state.shouldShowModularResultsPlaybackModal = payload;
      state.hasSeenModularResultsPlaybackModal = true;
    },
  },
});

export const { setCelebrationScreen, setShouldShowModularResultsPlaybackModal } =
  resultsPlaybackSlice.actions;

interface State {
  resultsPlayback: ResultsPlaybackState;
}

export const selectCelebrationScreen = (state: State) => state.resultsPlayback.celebrationScreen;
export const selectShouldShowModularResultsPlaybackModal = (state: State) =>
  state.resultsPlayback.shouldShowModularResultsPlaybackModal;
export const selectHasSeenModularResultsPlaybackModal = (state: State) =>
  state.resultsPlayback.hasSeenModularResultsPlaybackModal;
