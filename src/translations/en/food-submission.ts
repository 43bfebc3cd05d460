import { addTexts } from '../tables';

const foodSubmission = {
  'freemium-ugc': {
    'ugc-unavailable-modal': {
      title: "We don't score medications",
      body: 'Try scanning a different food item.',
      'button-text': 'Close',
    },
    'ugc-intro-modal': {
      title: "This item isn't in our database yet. Shall we add it for you?",
      body: "Just add a few pictures and we'll do the rest.",
      'callout-text': 'We don’t score medications.',
      'button-text': 'Add new item',
    },
  },
} as const;

addTexts(foodSubmission);

type Texts = typeof foodSubmission;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
