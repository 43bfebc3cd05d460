import type { bloodSugarSensor } from '../en/blood-sugar-sensor';
import type { BritishTexts } from '../types';

export const britishBloodSugarSensor: BritishTexts<typeof bloodSugarSensor> = {
  'apply-blood-sugar-sensor': {
    'used-needle':
      '<bold>There is a needle in the applicator.</bold> Put its cap back on, and drop it in a sharps bin, never in the rubbish. A pharmacy can tell you where to get one, and where it goes.',
  },
};
