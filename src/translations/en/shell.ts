import { addTexts } from '../tables';

const shell = {
  'tab-bar': { home: 'Home', foods: 'Food', diary: 'Diary', improve: 'Improve', community: 'Community' },
  'freemium-tab-bar': {
    home: 'Home',
    'home-accessibility-label': 'Home tab',
    insights: 'Insights',
    'insights-accessibility-label': 'Insights tab',
    mastery: 'Mastery',
    'mastery-accessibility-label': 'Mastery tab',
    you: 'You',
    'you-accessibility-label': 'Profile tab',
  },
  'error-boundary': {
    title: 'Sorry, something went wrong',
    description: "We're looking into it. In the meantime, please restart.",
    'restart-button': 'Restart',
    'log-out-button': 'Log out',
    'error-title': 'Error message:',
  },
  splash: { progress: { 'fetching-profile': 'Setting up your profile' } },
  'freemium-splash-screen': { title: 'Any second now..' },
  'load-failure': {
    title: 'This didn’t load',
    body: 'Check your connection and try again.',
    'try-again': 'Try again',
    'go-back': 'Go back',
    'out-of-date': 'Not up to date',
    late: 'This is taking a while',
    gone: 'We couldn’t find this',
    'gone-body': 'It may have been deleted.',
  },
  'ongoing-incident': { 'banner-update': '<bold>Update {{formattedDate}}:</bold> {{body}}' },
} as const;

addTexts(shell);

type Texts = typeof shell;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
