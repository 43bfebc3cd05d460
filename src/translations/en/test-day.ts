import { addTexts } from '../tables';

const testDay = {
  'test-day': {
    // Why a test meal can't be eaten now, by where the test stands: in the list, and to whoever presses it.
    'sensor-first': {
      list: '6 hours after sensor applied',
      title: 'Put your sensor on first, and log it.',
      body: 'A new sensor needs 6 hours before you eat.',
    },
    'sensor-too-late': {
      list: 'Not today, unless your sensor is on: log it first',
      title: 'Not today, unless your sensor is on: log it first',
      body: 'A new sensor needs 6 hours before you eat. That’s too long to go without food: eat as usual today, and choose another test day before you put your sensor on. Once it’s on, the day can’t be changed.',
    },
    'ready-too-late': {
      list: 'Not today: contact us',
      title: 'Your sensor went on too late for today’s test.',
      body: 'A new sensor needs 6 hours before you eat. That’s too long to go without food: eat as usual today, and contact us in the support chat for another test day.',
    },
    over: {
      list: 'Not today: contact us',
      title: 'Your test day is over.',
      body: 'Please don’t fast, eat the test meals or take blood for it now: contact us in the support chat to discuss what to do next.',
    },

    'choose-day': 'Choose another day',
    'contact-us': 'Contact us',
    'sensor-is-on': 'My sensor is on',
    eaten: 'I’ve already eaten the test meal',
    close: 'Close',

    question: 'Did you do this on {{date}}?',
    yes: 'Yes',
    no: 'No',
  },
} as const;

addTexts(testDay);

type Texts = typeof testDay;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
