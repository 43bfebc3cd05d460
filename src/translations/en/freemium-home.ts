import { addTexts } from '../tables';

const freemiumHome = {
  'freemium-home-screen': {
    header: {
      'mindful-eating': {
        'accessibility-label': 'Mindful eating streak: {{streak}}.',
        'accessibility-hint': 'Opens the mindful eating streak history',
      },
      level: {
        label: 'Level:',
        'accessibility-hint': 'Opens the level progress screen',
      },
      beans: {
        'accessibility-label': 'Total beans {{count}}.',
        'accessibility-hint': 'Opens the level progress screen',
      },
      avocados: {
        'accessibility-label': 'Total avocados {{count}}.',
        'accessibility-hint': 'Opens the level progress screen',
      },
    },
    'banner-level-up': {
      text: 'Great news! You have enough beans to level up and unlock new features.',
      button: 'Level up for {{count}} beans',
    },
    'banner-recharge': {
      text: 'Morning! 👋 Start the day by checking your recharge score.',
      button: 'Check now',
    },
    'banner-learning': {
      text: 'Unlocked: Master the science of what you eat',
      button: 'Let’s go',
    },
    widgets: {
      'meals-counter': {
        title: 'Meals today',
        'accessibility-label': 'Meals today: {{count}}.',
        'accessibility-hint': 'Opens the mindful eating streak history',
      },
      'plants-counter': {
        title: 'Plants this week',
        'accessibility-label': 'Plants this week: {{current}} out of {{target}}.',
        'accessibility-hint': 'Opens the plants counter screen',
      },
    },
    'log-button': {
      'accessibility-label': 'Log a meal',
      'accessibility-hint': 'Opens the camera to log a meal',
    },
  },
} as const;

addTexts(freemiumHome);

type Texts = typeof freemiumHome;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
