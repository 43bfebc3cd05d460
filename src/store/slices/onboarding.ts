import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface OnboardingState {
  hasSeenProgramLessonInstructions: boolean;
  hasSeenReadinessScoreOnboarding: boolean;
  /** Numbers of the days of use on which the member was asked for feedback. */
  seenFeedbackModalDays: number[];
}

const initialState: OnboardingState = {
  hasSeenProgramLessonInstructions: false,
  hasSeenReadinessScoreOnboarding: false,
  seenFeedbackModalDays: [],
};

export const onboardingSlice = createSlice({
  name: 'onboarding',
  initialState,
  reducers: {
    setHasSeenProgramLessonInstructions(state, { payload }: PayloadAction<boolean>) {
      state.hasSeenProgramLessonInstructions = payload;
    },
    setHasSeenReadinessScoreOnboarding(state, { payload }: PayloadAction<boolean>) {
      state.hasSeenReadinessScoreOnboarding = payload;
    },
    setSeenFeedbackModalDays({ seenFeedbackModalDays }, { payload }: PayloadAction<number>) {
      if (!seenFeedbackModalDays.includes(payload)) seenFeedbackModalDays.push(payload);
    },
  },
});

export const {
  setHasSeenProgramLessonInstructions,
  setHasSeenReadinessScoreOnboarding,
  setSeenFeedbackModalDays,
} = onboardingSlice.actions;

interface Holder {
  onboarding: OnboardingState;
}

export const selectHasSeenProgramLessonInstructions = (state: Holder) =>
  state.onboarding.hasSeenProgramLessonInstructions;
export const selectHasSeenReadinessScoreOnboarding = (state: Holder) =>
  state.onboarding.hasSeenReadinessScoreOnboarding;
/** @public No screen uses this selector. */
export const selectSeenFeedbackModalDays = (state: Holder) => state.onboarding.seenFeedbackModalDays;
