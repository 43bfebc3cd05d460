import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const VIEWS_OF_INGREDIENT_HINT = 3;

/** Records which hints, prompts and modals the member has seen, so that they don't appear forever. */
export interface HasSeenUiState {
  recipeImportFromImage: boolean;
  loggingOnboardingTasksCompleted: boolean;
  importFailuresMessageViewedCount: number;
  ingredientRightActionsSeenCount: number;
  mealPlanOnboardingSeen: boolean;
  prePopulationFirstPlanModalSeen: boolean;
  planningNextPlanModalSeen: boolean;
}

const initialState: HasSeenUiState = {
  recipeImportFromImage: false,
  loggingOnboardingTasksCompleted: false,
  importFailuresMessageViewedCount: 0,
  ingredientRightActionsSeenCount: 0,
  mealPlanOnboardingSeen: false,
  prePopulationFirstPlanModalSeen: false,
  planningNextPlanModalSeen: false,
};

export const hasSeenUISlice = createSlice({
  name: 'hasSeenUI',
  initialState,
  reducers: {
    didSeeRecipeImportFromImage(state) {
      state.recipeImportFromImage = true;
    },
    didSeeLoggingOnboardingTasksCompleted(state) {
      state.loggingOnboardingTasksCompleted = true;
    },
    didSeeOnboardingFirstPlanModal(state) {
      state.prePopulationFirstPlanModalSeen = true;
    },
    didSeePlanningNextPlanModal(state) {
      state.planningNextPlanModalSeen = true;
    },
    didSeeMealPlanOnboarding(state, { payload }: PayloadAction<boolean>) {
      state.mealPlanOnboardingSeen = payload;
    },
    incrementImportFailuresMessageViewedCount(state) {
      state.importFailuresMessageViewedCount += 1;
    },
    didSeeIngredientRightActions(state) {
      state.ingredientRightActionsSeenCount += 1;
    },
    /** Members who have used the actions don't need the hint any more. */
    didUseIngredientRightActions(state) {
      state.ingredientRightActionsSeenCount = VIEWS_OF_INGREDIENT_HINT;
    },
  },
});

export const {
  didSeeRecipeImportFromImage,
  didSeeLoggingOnboardingTasksCompleted,
  didSeeOnboardingFirstPlanModal,
  didSeePlanningNextPlanModal,
  didSeeMealPlanOnboarding,
  incrementImportFailuresMessageViewedCount,
  didSeeIngredientRightActions,
  didUseIngredientRightActions,
} = hasSeenUISlice.actions;

interface State {
  hasSeenUi: HasSeenUiState;
}

export const selectHasSeenIngredientRightActions = (state: State) =>
  state.hasSeenUi.ingredientRightActionsSeenCount >= VIEWS_OF_INGREDIENT_HINT;
export const selectHasSeenLoggingOnboardingTasksCompleted = (state: State) =>
  state.hasSeenUi.loggingOnboardingTasksCompleted;
export const selectHasSeenOnboardingFirstPlanModal = (state: State) =>
  state.hasSeenUi.prePopulationFirstPlanModalSeen;
export const selectHasSeenPlanningNextPlanModal = (state: State) => state.hasSeenUi.planningNextPlanModalSeen;
export const selectHasSeenMealPlanOnboarding = (state: State) => state.hasSeenUi.mealPlanOnboardingSeen;
