import { addTexts } from '../tables';

const testDayOver = {
  'test-day-over': {
    question: 'Did you do this on {{date}}?',
    yes: 'Yes',
    no: 'No',
    title: 'Your test day is over.',
    body: 'Please don’t fast, eat the test meals or take blood for it now: contact us in the support chat to discuss what to do next.',
    'sensor-title': 'Your sensor is ready at {{time}}.',
    'sensor-first': 'Put your sensor on first, and log it.',
    'new-sensor': 'A new sensor needs 6 hours before you eat.',
    'sensor-body':
      'That’s too long to go without food: eat as usual today, and contact us in the support chat for another test day.',
    'choose-day-body':
      'That’s too long to go without food: eat as usual today, and choose another test day before you put your sensor on. Once it’s on, the day can’t be changed.',
    'choose-day': 'Choose another day',
    'sensor-is-on': 'My sensor is on',
    eaten: 'I’ve already eaten the test meal',
    'contact-us': 'Contact us',
    close: 'Close',
  },
} as const;

addTexts(testDayOver);

type Texts = typeof testDayOver;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
