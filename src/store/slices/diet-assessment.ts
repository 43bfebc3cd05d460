import { createSlice } from '@reduxjs/toolkit';

export interface DietAssessmentState {
  /** Whether the member still has to see the hint that meals can be saved as favourites. */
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
