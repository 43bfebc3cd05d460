import { addTexts } from '../tables';

const testDayOver = {
  'test-day-over': {
    title: 'Your test day is over.',
    body: 'Please don’t fast, eat the test meals or take blood for it now: contact us in the support chat to discuss what to do next.',
    'contact-us': 'Contact us',
    close: 'Close',
  },
} as const;

addTexts(testDayOver);

type Texts = typeof testDayOver;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
