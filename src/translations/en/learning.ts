import { addTexts } from '../tables';

const learning = {
  currency: { BEAN: 'bean', BEAN_plural: 'beans', AVOCADO: 'avocado', AVOCADO_plural: 'avocados' },
  learning: {
    errors: { 'generic-error': 'Sorry, something went wrong. Please try again later.' },
    'learning-overview': {
      'continue-cta': 'Continue',
      status: {
        locked: 'Locked',
        'in-progress': '{{completed}}/{{total}} completed',
        completed: 'Completed',
        'not-started': 'Unlocked',
      },
    },
    tasks: {
      status: {
        locked: 'Locked',
        'unlock-now': 'Unlock now',
        completed: 'Completed',
        unlocked: 'Next up',
      },
      'complete-modal': {
        title: 'Chapter completed',
        body: "You've smashed it!",
        cta: 'Done',
      },
    },
    'purchase-confirmation-modal': {
      title: 'Would you like to spend {{price}}x {{currency}} and unlock this chapter?',
      cta: 'Let’s do it',
      'insufficient-funds': 'Unfortunately you do not have enough avocados to buy this.',
    },
  },
} as const;

addTexts(learning);

type Texts = typeof learning;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
