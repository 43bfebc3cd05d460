import { addTexts } from '../tables';

const question = {
  title: 'How has your experience been using the app?',
  description: 'Tell us what’s working (or not) so we can make this better for you — faster.',
  cta: 'Give feedback',
} as const;

const freemiumFeedback = { 'freemium-feedback-modal': { 'day-3': question, 'day-7': question } } as const;

addTexts(freemiumFeedback);

type Texts = typeof freemiumFeedback;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
