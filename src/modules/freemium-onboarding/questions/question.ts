import type { IconName } from 'design-system/blocks/icon/DSIcon';

import { freemiumAnalyticsService } from '~/analytics/freemium/freemium-analytics-service';
import { setQuizOption, type QuizOptions } from '~/store/slices/freemium-onboarding';
import type { AppDispatch } from '~/store/store';

import { createOnboardingQuizOptionTappedEvent } from '../onboarding-events';

export interface QuestionOption {
  /** Saved as the answer. */
  key: string;
  analyticsKey: string;
  title: string;
  icon?: IconName;
  emoji?: string;
  subtext?: string;
  /** Praises this choice. */
  celebrationText?: string;
}

interface Question {
  /** Name of the question in analytics events about its options. */
  pageName: string;
  pageTitle: string;
  buttonText: string;
  options: readonly QuestionOption[];
  /** Shown until the member selects an option that has a `celebrationText`. */
  defaultCelebrationText?: string;
}

export interface QuestionConfig extends Question {
  onPressOption: (option: QuestionOption) => void;
}

/** Returns a function that creates the question. The answer is saved under `answerName`. */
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

/** Creates an option. By default, analytics events contain the same key that is saved as the answer. */
export const option = (key: string, title: string, more?: Partial<QuestionOption>): QuestionOption => ({
  key,
  analyticsKey: key,
  title,
  ...more,
});
