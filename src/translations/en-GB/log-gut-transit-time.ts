import type { gutTransitTime } from '../en/log-gut-transit-time';
import type { BritishTexts } from '../types';

export const britishGutTransitTime: BritishTexts<typeof gutTransitTime> = {
  'time-gut-transit-time': {
    'body-2':
      'Look at your poo each time you go: at some point it may be blue, green or bluish brown.\n\nIf so, note the time and tap <bold>Log</bold> in your diary.',
  },
};
