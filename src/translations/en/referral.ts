import { addTexts } from '../tables';

const referral = {
  profile: {
    'refer-friends': {
      'cta-share': {
        title: 'Share KIV with a friend',
        body: 'Friends get 10% off, and you get a free month.',
        'accessibility-label': 'Share KIV with a friend',
        'accessibility-hint': 'Opens the refer-a-friend page',
      },
    },
  },
} as const;

addTexts(referral);

type Texts = typeof referral;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
