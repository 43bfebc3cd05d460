import {
  selectEnergyQuestionOptionKey,
  selectFoodChoicesConfidenceQuestionOptionKey,
  selectGutHealthImportanceQuestionOptionKey,
  selectHealthyEatingBarriersQuestionOptionKey,
  selectMealCommitmentOptionKey,
  selectPlantVarietyOptionKey,
  selectReadyToMakeChangesQuestionOptionKey,
  selectRewiresBrainOptionKey,
  selectSleepQuestionOptionKey,
  selectStreakCommitmentOptionKey,
  selectWorriedProcessedFoodQuestionOptionKey,
} from '~/store/slices/freemium-onboarding';
import { useAppSelector } from '~/store/store';

export const useQuizAnswers = () => ({
  sleep: useAppSelector(selectSleepQuestionOptionKey),
  energy: useAppSelector(selectEnergyQuestionOptionKey),
  readyToMakeChanges: useAppSelector(selectReadyToMakeChangesQuestionOptionKey),
  gutHealthImportance: useAppSelector(selectGutHealthImportanceQuestionOptionKey),
  foodChoiceConfidence: useAppSelector(selectFoodChoicesConfidenceQuestionOptionKey),
  worriedProcessedFood: useAppSelector(selectWorriedProcessedFoodQuestionOptionKey),
  plantVariety: useAppSelector(selectPlantVarietyOptionKey),
  rewiresBrain: useAppSelector(selectRewiresBrainOptionKey),
  mealCommitment: useAppSelector(selectMealCommitmentOptionKey),
  healthyEatingBarriers: useAppSelector(selectHealthyEatingBarriersQuestionOptionKey),
  streakCommitment: useAppSelector(selectStreakCommitmentOptionKey),
});

export type QuizAnswers = ReturnType<typeof useQuizAnswers>;
