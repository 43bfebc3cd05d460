import { createSlice } from '@reduxjs/toolkit';

export interface DietAssessmentState {
  /** The hint that meals can be saved as favourites is still to be given. */
  showFavouriteHintModal: boolean;
}

const initialState: DietAssessmentState = { showFavouriteHintModal: true };

export const dietAssessmentSlice = createSlice({
  name: 'dietAssessment',
  initialState,
  reducers: {
    favouriteHintModalSeen(state) {
      state.showFavouriteHintModal = false;
    },
  },
});

export const { favouriteHintModalSeen } = dietAssessmentSlice.actions;
