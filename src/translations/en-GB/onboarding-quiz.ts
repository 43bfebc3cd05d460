import type { onboardingQuiz } from '../en/onboarding-quiz';
import type { BritishTexts } from '../types';

export const britishOnboardingQuiz: BritishTexts<typeof onboardingQuiz> = {
  'onboarding-question': {
    'energy-question': { options: { nope: 'Nope, I feel energised' } },
    'ready-to-make-changes-response': {
      'title-1': 'Yes! I’ll bring the <italic>personalised tips</italic>',
      'title-3': 'No rush. You snap, <italic>I analyse</italic>.',
    },
    'gut-health-response': {
      'title-3': 'You’re my favourite! I’ll show you the meals <italic>we love most</italic>.',
    },
    'meal-commitment-response': {
      'title-1': 'Awesome!\n\nYou’ll feel the benefits faster and get smarter, more personalised advice.',
    },
    'food-choices-confidence-response': {
      'title-3': 'Great! Let’s see how your <italic>favourite meals</italic> score.',
    },
  },
  'freemium-post-core-loop-onboarding': {
    'personalise-journey': { title: 'A few quick questions to <italic>personalise</italic> your journey' },
  },
};
