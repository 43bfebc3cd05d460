import type { FeedbackType } from '~/domain/scores/feedback-type';

const advice: Partial<Record<FeedbackType | 'alcohol' | 'add-to-score', string>> = {
  excellent: 'Enjoy freely',
  good: 'Enjoy regularly',
  poor: 'Enjoy in moderation',
  bad: 'Once in a while',
  alcohol: 'Drink responsibly',
  none: "We don't score these items yet",
  'add-to-score': 'Add items to get a score',
};

export const getFeedbackAdvice = (kind: keyof typeof advice) => advice[kind] ?? '';
