import { z } from 'zod';

import type { userDietPreferencesEndpoints } from '~/services/user-diet-preferences/endpoints';

import type { AnswerTo } from '../answers.ts';
import { dietPreferences } from '../kept/diet-preferences.ts';
import { createService, readBody } from '../request.ts';

/** The members' diets and intolerances. */
export const dietPreferencesService = createService();

const NO_RESTRICTION = { diet: 'mixed', intolerances: [] };

dietPreferencesService.get(
  '/public/diet-preferences/me',
  (c): AnswerTo<typeof userDietPreferencesEndpoints, 'getPreferences'> => {
    const { diet, intolerances } = dietPreferences(c.var.database).get(c.var.member.id) ?? NO_RESTRICTION;
    return c.json({ diet, intolerances });
  },
);

dietPreferencesService.post(
  '/public/diet-preferences/me/diet',
  async (c): Promise<AnswerTo<typeof userDietPreferencesEndpoints, 'updatePreferences'>> => {
    const { diet } = await readBody(c, z.object({ diet: z.string().min(1).max(50) }));
    const { database, member } = c.var;
    const { intolerances } = dietPreferences(database).get(member.id) ?? NO_RESTRICTION;
    dietPreferences(database).save({ id: member.id, username: member.id, diet, intolerances });
    return c.json({ diet, intolerances });
  },
);
