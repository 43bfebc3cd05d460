import { britishTestJournal } from '../en-GB/test-journal';
import { addTexts } from '../tables';

/** The diary during the tests of the programme. */
export const testJournal = {
  'test-journal': {
    'to-do-list': 'To-do list',
    'tests-not-loaded': 'Your test meals and blood test didn’t load',
    'tasks-not-loaded': 'Some tasks may be missing',
    complete: 'Complete',
    'completed-set-meals-title': '{{type}} {{item}}',
    'task-do-your-blood-test': 'Do your blood test',
    'task-do-your-nightingale-blood-test': 'Do your Nightingale blood test',
    'task-do-your-blood-test-completed': 'Blood test',
    'task-do-your-nightingale-blood-test-completed': 'Do your Nightingale blood test',
    'empty-message-missing-meals-onboarding': 'Log all your meals & drinks',
    'empty-message-missing-tasks': 'You haven’t completed any tasks yet',
    'empty-message-missing-meals': 'Log your meals',
  },
  'test-journal-header': {
    'title-while-you-wait': 'While you wait',
    'title-before-study-start': '{{count}} day before your tests',
    'title-before-study-start_plural': '{{count}} days before your tests',
  },
  'journal-header-continuous-plan': {
    'title-ready-for-plan': 'Next phase of your journey',
    'title-block-test-day': 'KIV TEST',
  },
  'retest-journal-header': {
    microbiome: { 'day-header': 'Day {{value}} · Gut health retest' },
    'research-blood': { 'day-header': 'Day {{value}} · Blood retest' },
    'starting-soon': 'Retest starting soon',
    'ready-to-start': 'Ready to start?',
  },
  'journal-empty-states': {
    'learn-something-new': 'Learn something new about food',
    'get-set-up': 'Let’s get you set up',
    'all-set': 'Your test day is coming up',
    'lets-do-tests': 'Let’s do your tests',
    simpler: {
      'plan-started': 'Log your meals to get your day score',
      'results-ready': 'Your results are ready',
      'analysing-results': 'We’re analyzing your results',
      'waiting-for-samples': 'We’re waiting for your samples',
      'blood-sugar': 'Log your meals and track your blood sugar',
    },
    retest: {
      'results-ready': 'Your gut health results are ready',
      'log-meals': 'Keep logging your meals',
      'log-meals-and-assessments': 'Log your meals and update your answers',
      'test-day': 'It’s time for your test',
      'start-tomorrow': 'Your retest starts tomorrow',
      'start-on': 'Your retest starts on {{date}}',
      ready: 'Choose a day for your retest',
      'on-the-way': 'Your retest kit is on its way',
    },
  },
  'testing-overview-card': {
    setup: {
      title: 'Welcome, {{firstName}}',
      subtitle: 'See <bold>what your tests involve</bold>',
    },
    'prepare-for-test-day': {
      title: 'Tomorrow’s the day, {{firstName}}',
      subtitle: '<bold>Prepare</bold> for your test day',
    },
    'test-day': {
      title: 'It’s your test day, {{firstName}}',
      subtitle: 'See <bold>what to do</bold>, and when',
    },
    'typical-diet': {
      title: 'What’s next, {{firstName}}?',
      subtitle: 'After your test day, eat as usual and <bold>log everything</bold>',
    },
    'blood-sugar-experiments': {
      title: 'Curious, {{firstName}}?',
      subtitle: 'Next: <bold>experiment</bold> with your sensor',
    },
  },
  'blood-sensor-calibration': {
    'mini-title': 'Your sensor is still calibrating',
    title: 'Your sensor needs at least 6 hour to calibrate',
    body: 'You need to wait until {{time}} before you can eat your breakfast {{item}}. Please remain fasted until then and avoid exercise. You may have plain water, black coffee or black tea.',
    cta: 'Got it',
  },
} as const;

addTexts(testJournal, britishTestJournal);

type Texts = typeof testJournal;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
