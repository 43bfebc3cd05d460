import { addTexts } from '../tables';

const testDayFilms = {
  'setup-day-video': {
    'button-1': 'What to do today',
    'button-1-accessibility-hint': 'Opens today’s instructions',
  },
  'test-day-video': {
    'button-1': 'See your test day step by step',
    'button-1-accessibility-hint': 'Opens the instructions for your test day',
  },
  'test-day-finished-video': {
    'progress-bar-text': 'You did it!',
    button: 'Back to your diary',
    'button-accessibility-hint': 'Closes the video and shows your diary',
  },
  'set-meal-video': {
    button: "What's next?",
    'button-accessibility-hint': 'Shows how long to fast',
  },
} as const;

addTexts(testDayFilms);

type Texts = typeof testDayFilms;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
