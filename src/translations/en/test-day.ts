import { addTexts } from '../tables';

const testDay = {
  'test-day': {
    // Why the member can't go on with the test now, by `TestStage`: `list` for the to-do list, `title` and `body` for
    // the alert after a tap.
    'sensor-first': {
      list: '6 hours after sensor applied',
      title: 'First, put on your sensor and log it.',
      body: 'Wear a new sensor for 6 hours before your test meal.',
    },
    'sensor-too-late': {
      list: 'Sensor already on? Log it. If not, choose another day',
      title: 'Sensor already on? Log it. If not, choose another day',
      body: 'If you put your sensor on now, you’d have to wait 6 hours to eat your test meal. That’s too long to go without food, so eat as usual today and choose another test day before you put your sensor on. Once it’s on, you can’t change the day.',
    },
    'ready-too-late': {
      list: 'Not today: contact us',
      title: 'Your sensor went on too late for today’s test.',
      body: 'You need to wear a new sensor for 6 hours before your test meal. That’s too long to go without food, so eat as usual today and contact us to arrange another test day.',
    },
    over: {
      list: 'Not today: contact us',
      title: 'Your test day is over.',
      body: 'Please don’t fast, don’t eat the test meals and don’t do the blood test now. Contact us to discuss what to do next.',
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
