import {
  selectAgeDemographicQuestionOptionKey,
  selectHealthGoalOptionKey,
  selectHearAboutKivQuestionOptionKey,
  selectSexDemographicQuestionOptionKey,
} from '~/store/slices/freemium-onboarding';
import { useAppSelector } from '~/store/store';

export const useIntroAnswers = () => ({
  healthGoal: useAppSelector(selectHealthGoalOptionKey),
  age: useAppSelector(selectAgeDemographicQuestionOptionKey),
  sex: useAppSelector(selectSexDemographicQuestionOptionKey),
  hearAboutKiv: useAppSelector(selectHearAboutKivQuestionOptionKey),
});

export type IntroAnswers = ReturnType<typeof useIntroAnswers>;
