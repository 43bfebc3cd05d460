import { addTexts } from '../tables';

const logGutTransitTime = {
  'log-gut-transit-time': {
    'your-gut-transit-time': 'Your gut transit time',
    log: 'Log',
    'more-info': 'More info',
  },
} as const;

addTexts(logGutTransitTime);

type Texts = typeof logGutTransitTime;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
