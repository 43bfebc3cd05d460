import { britishStudyStartDate } from '../en-GB/study-start-date';
import { addTexts } from '../tables';

export const studyStartDate = {
  'pick-start-date-onboarding': {
    title: 'Pick a date in the next 6 weeks to do your test',
    body: 'Pick your test date to discover how your body responds to food, reset your gut and master how to eat.',
    cta: 'Choose start date',
    'config-error': 'We cannot start your testing yet. Please contact customer support.',
    error: 'Unable to select start date',
  },
  'select-study-start-date': {
    'completed-task-title': 'Your tests start {{date}}',
    'completed-task-title-no-date': "You've picked a start date",
    'holding-no-date-found': ': No start date found',
    'holding-edit-body':
      'Your KIV test experience will last for 14 days. A few weeks after your tests, we’ll send your results.',
    'edit-task-option': 'Update start date',
    'clear-testing': {
      'button-choose-date': 'Choose date',
      'button-confirm': 'Confirm start date',
      'button-not-ready': 'Not now',
      'button-not-ready-accessibility-hint': 'Navigates to the not ready to pick test date screen',
      'button-ready': 'Choose start date',
      'button-ready-accessibility-hint': 'Navigates to the pick your start date screen',
      'choose-test-date': 'Choose your test date',
      continue: 'Done',
      'continue-accessibility-hint': 'Navigates to the Diary screen',
      'mini-title-8': 'Confirm your start date',
      'tips-title': 'Tips & advice',
      'test-tips': {
        'fast-overnight': 'Fast overnight before your tests',
        'stay-hydrated': 'Stay hydrated during the day',
        'limit-travel': 'Limit traveling or being on the go',
        'time-and-privacy': 'Have time & privacy to do your tests',
        'avoid-exercise': 'Avoid any exercise until after your tests',
        'we-can-help': "Remember, we're always here to help",
      },
      'clearer-test-logging': {
        'confirm-start-date-requirements': {
          label: 'On <bold>{{date}}</bold>, you will:',
          'day-before': {
            'apply-sensor': 'Apply blood sugar sensor (follow in-app instructions)',
            'fast-overnight': 'Fast overnight before your tests',
          },
          'day-of': {
            'limit-travel': 'Limit traveling or being on the go',
            'avoid-exercise': 'Avoid any exercise until after your tests',
            'time-and-privacy': 'Have time & privacy to do your tests',
          },
        },
      },
    },
    'clear-testing-b-flow': {
      'mini-title-1': 'Understand testing',
      'title-1': 'Testing is split up into 3 easy phases',
      'title-1-ns': 'Testing is split up into 2 easy phases',
      'body-1':
        'Let’s have a look at each phase in more detail, to help you pick a start date that’s best for your schedule...',
      'mini-title-2': 'Apply your sensor',
      'title-2': "The day before testing you'll apply a blood sugar sensor",
      'body-2':
        "This will take around 30 minutes, and help you monitor how your body responds to what you eat.\n\nYou'll wear it for the next 2 weeks.",
      'body-2-14-day':
        "This will take around 30 minutes, and help you monitor how your body responds to what you eat.\n\nYou'll wear it for the next 2 weeks. We recommend allowing 24 hours for your sensor to calibrate completely before testing.",
      'mini-title-3': 'Main test day',
      'title-3': "The next day, you'll do 3 simple at-home tests",
      'title-3-ns': "You'll do 3 simple at-home tests",
      'body-3':
        "Pick a day when you've got spare time.\n\nYou'll need to eat your breakfast cookies, fast for 4 hours, eat your lunch cookies, fast for 2 hours and then do your blood test.\n\nCookie and blood test tasks will take ~20 mins each.",
      'body-3-muffins':
        "Pick a day when you've got spare time.\n\nYou'll need to eat your breakfast muffins, fast for 4 hours, eat your lunch muffins, fast for 2 hours and then do your blood test.\n\nAllow ~20 mins for each meal and for the blood test.",
      'mini-title-4': 'Log meals',
      'title-4': "After that, you'll log meals for the next 3 days",
      'body-4':
        "We base our diet assessment on the food you log. We'll share this assessment along with your test results.\n\nYou don't have to eat anything different!",
      'mini-title-5': 'Optional experiments',
      'title-5': 'Experiment with different food combinations',
      'body-5':
        "We'll share a series of things you can try.\n\nAnd you'll be able to track your blood sugar levels using the sensor you'll be wearing.",
      'next-button': 'Next',
      'date-selection-info': 'You can choose any date in the next 6 weeks',
      'toast-select-date-within-6-weeks': 'Pick a date from tomorrow up to 6 weeks in the future',
      'what-to-expect': "Here's what to expect...",
      'date-picker': {
        heading: "It's time to choose your test day, {{firstName}}!",
        description: "Make sure your schedule's flexible and you'll have time and privacy to test.",
        miniTitle: 'Pick a start date',
        button: 'Choose start date',
      },
      'feedback-tips': {
        title: 'Test day',
        body: 'At-home tests',
      },
    },
  },
} as const;

addTexts(studyStartDate, britishStudyStartDate);

type Texts = typeof studyStartDate;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
