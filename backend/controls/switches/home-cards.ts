import { z } from 'zod';

import { settings } from '../../kept/settings.ts';
import { createSwitch } from '../switch.ts';

const NAME = 'home-cards';

/** Shows the same cards on every member's Classic home tab. */
export const homeCardSwitch = createSwitch({
  fields: {
    /** Names of the cards, separated by commas. With "usual", members get their own cards again. */
    home_cards: z
      .string()
      .regex(/^[\w:]+(,[\w:]+)*$/)
      .optional(),
  },
  examples: ['/dev?home_cards=DAY_SCORE,PERSONALISED_RECIPES:UPF,KIV_PODCASTS', '/dev?home_cards=usual'],
  apply({ home_cards: value }, { database }) {
    if (value === 'usual') settings(database).remove({ id: NAME });
    else if (value) settings(database).save({ id: NAME, value });
  },
  state: ({ database }) => ({ homeCards: settings(database).get(NAME)?.value }),
});
