import type { bloodSugarSensor } from '../en/blood-sugar-sensor';
import type { BritishTexts } from '../types';

export const britishBloodSugarSensor: BritishTexts<typeof bloodSugarSensor> = {
  'apply-blood-sugar-sensor': {
    'used-needle':
      '<bold>There is a needle in the applicator.</bold> Put the applicator’s cap back on, and drop the applicator in a sharps bin, never in the rubbish. Ask a pharmacy where to get a bin, and how to dispose of it.',
  },
};
