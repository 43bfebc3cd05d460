import type { IconName } from 'design-system/blocks/icon/DSIcon';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { setQuizOption, type QuizOptions } from '~/store/slices/freemium-onboarding';
import type { AppDispatch } from '~/store/store';

import { createOnboardingQuizOptionTappedEvent } from '../onboarding-events';

export interface QuestionOption {
  /** Kept as the answer. */
  key: string;
  analyticsKey: string;
  title: string;
  icon?: IconName;
  emoji?: string;
  subtext?: string;
  /** Cheers for this choice. */
  celebrationText?: string;
}

interface Question {
  /** Names the question in what is reported of its options. */
  pageName: string;
  pageTitle: string;
  buttonText: string;
  options: readonly QuestionOption[];
  /** Shown before there is a choice to cheer for. */
  defaultCelebrationText?: string;
}

export interface QuestionConfig extends Question {
  onPressOption: (option: QuestionOption) => void;
}

/** Gives the builder of a question whose answer is kept under that name. */
export const defineQuestion =
  (answerName: keyof QuizOptions, question: Question) =>
  (dispatch: AppDispatch): QuestionConfig => ({
    ...question,
    onPressOption({ key, analyticsKey }) {
      const { pageName } = question;
      freemiumAnalyticsService.track(
        createOnboardingQuizOptionTappedEvent({ pageName, tapLocation: analyticsKey }),
      );
      dispatch(setQuizOption({ key: answerName, value: key }));
    },
  });

/** An option that is reported by the key it is kept under. */
export const option = (key: string, title: string, more?: Partial<QuestionOption>): QuestionOption => ({
  key,
  analyticsKey: key,
  title,
  ...more,
});
