import { britishPrograms } from '../en-GB/programs';
import { addTexts } from '../tables';

export const programs = {
  programs: {
    'overview-screen': { cta: 'Start the program' },
    'overview-block': {
      'overview-title': 'What it’s about',
      'achievement-title': 'What you’ll get out of it',
      'topics-title': 'What you’ll explore',
      'level-overview-title': 'All steps in level {{level}}',
      'all-tasks-title': 'All steps',
    },
    'program-cards': {
      completed: { 'chip-text': 'Completed' },
      'not-started': { 'chip-text': 'New for you' },
      'foundations-not-started': {
        title: 'Turn your results into habits',
        subtitle: 'A few minutes a day, one small step at a time.',
        cta: 'Start now',
        'error-title': 'That didn’t work',
        'error-message': 'You haven’t been enrolled yet. Please try again.',
      },
    },
    'task-intro-screen': { cta: 'Start' },
    'intro-video-screen': {
      cta: 'Continue',
      'cta-accessibility-label': 'Continue',
      'cta-accessibility-hint': 'Ends the video and opens your first task',
    },
    'lesson-instructions-screen': {
      title: 'How lessons work',
      subtitle: 'Pages turn by themselves, but you can pause or go back.',
      'instruction-1-title': 'Swipe forward',
      'instruction-1-body': 'to go to the next page',
      'instruction-2-title': 'Hold',
      'instruction-2-body': 'to pause and read in peace',
      'instruction-3-title': 'Swipe back',
      'instruction-3-body': 'to see a page again',
      cta: 'Tap anywhere to begin',
    },
    'lesson-screen': { source: 'Source' },
    'lesson-takeaway-screen': {
      title: 'Worth keeping in mind',
      body: 'The key takeaways from this lesson.',
      'finished-cta': 'Finish the lesson',
      'replay-cta': 'Read it again',
    },
    reflection: {
      completed: {
        title: 'Already completed',
        body: 'Thank you for taking a moment to look back.',
        'button-text': 'Back to the program',
      },
    },
    tasks: {
      'next-task-card': { eyebrow: 'Up next' },
      'progress-toast': {
        'title-in-progress': 'Challenge in progress',
        scan: '{{currentProgress}} of {{targetProgress}} scanned',
        log: '{{currentProgress}} of {{targetProgress}} logged',
        save: '{{currentProgress}} of {{targetProgress}} saved',
        default: '{{currentProgress}} of {{targetProgress}} done',
      },
      'complete-modal': {
        'learn-title': 'Lesson done. Nice work!',
        'challenge-title': 'On to the next step',
        body: 'Here’s what’s next.',
        'primary-cta': 'Continue',
        'secondary-cta': 'Not now',
      },
    },
    levels: {
      'complete-modal': {
        title: 'Level completed',
        cta: 'On to the next level',
        'level-label': 'Level {{levelNumber}}',
      },
    },
    'complete-modal': {
      title: 'You’ve completed',
      cta: 'Wonderful',
      'levels-label': 'Levels',
      'time-label': 'Days',
      'task-label': 'Tasks',
    },
    'onboarding-modal': {
      title: 'Small steps, every day',
      subtitle: 'Programs help you turn what you’ve learned into habits.',
      'item-1': { title: 'Learn', body: 'Short lessons you can read on the bus.' },
      'item-2': { title: 'Do', body: 'Challenges that fit into your day.' },
      'item-3': { title: 'Look back', body: 'See the difference you’ve made.' },
      cta: 'Have a look',
    },
    challenge: {
      status: {
        skipped: 'You skipped this challenge',
        completed: 'Challenge completed',
        locked: 'Done for today. Next one in {{hours}} h {{mins}} min',
        'in-progress': 'Your challenge',
      },
      'progress-screen': {
        'cta-text': 'Let’s do it',
        'description-title': 'What to do',
        'history-title': 'Your progress so far',
        'empty-history': 'Nothing yet.',
        progress: '{{currentProgress}} of {{targetProgress}} done',
        'progress-complete': 'All done',
        'progress-skipped': 'Skipped',
        'history-action-log': 'Logged',
        'history-action-scan': 'Scanned',
        'history-action-save': 'Saved',
        'history-today': '{{action}} today',
        'history-yesterday': '{{action}} yesterday',
        'history-x-days-ago': '{{action}} {{daysAgo}} days ago',
        'options-label': 'Options',
      },
      'options-modal': {
        title: 'Options',
        'skip-button': 'I can’t do this challenge',
        'close-label': 'Close',
      },
      'cant-do-screen': {
        title: 'What makes it hard?',
        'reason-1': 'It doesn’t fit into my day',
        'reason-2': 'I don’t like these foods',
        'reason-3': 'I can’t eat these foods',
        'reason-4': 'I’d rather do something else',
      },
    },
  },
  playback: {
    'list-item': {
      'improved-label': 'Improved',
      'neutral-label': 'Steady',
      'declined-label': 'Worse than before',
      'positive-change-label': 'from {{startValue}} to {{endValue}}',
      'negative-change-label': 'from {{startValue}} to {{endValue}}',
    },
  },
} as const;

addTexts(programs, britishPrograms);

type Texts = typeof programs;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
