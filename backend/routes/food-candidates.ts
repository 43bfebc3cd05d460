import { randomUUID } from 'node:crypto';

import { z } from 'zod';

import type { foodCandidatesApi } from '~/services/monolith/food-candidates';

import type { AnswerTo } from '../answers.ts';
import { foodCandidates } from '../kept/food-candidates.ts';
import { ownPictureAddress } from '../records/picture.ts';
import { found } from '../refusals.ts';
import { createService, readBody } from '../request.ts';

/** Foods that members couldn't find in the app, with photos of their packs. */
export const foodCandidatesService = createService();

const text = z.string().min(1).max(2000);

const candidate = z.object({
  barcode: text,
  country_code: z.enum(['GB', 'US', 'Unknown']),
  photo_front_of_pack: text,
  photo_back_of_pack: text,
  photo_barcode: text,
  photo_ingredient_list: text,
});

foodCandidatesService.post(
  '/crowd_sourced_product',
  async (c): Promise<AnswerTo<typeof foodCandidatesApi, 'addFoodCandidate'>> => {
    const sent = { ...(await readBody(c, candidate)), username: c.var.member.id };
    const all = foodCandidates(c.var.database);
    // If the response was lost, the app sends the same food again. It is stored only once.
    return c.json(all.first(sent) ?? all.save({ ...sent, id: randomUUID() }), 201);
  },
);

foodCandidatesService.get(
  '/crowd_sourced_product/:id',
  (c): AnswerTo<typeof foodCandidatesApi, 'getFoodCandidate'> => {
    const where = { id: c.req.param('id'), username: c.var.member.id };
    const sent = found(foodCandidates(c.var.database).first(where), 'food candidate');
    return c.json({ ...sent, photo_front_of_pack: ownPictureAddress(c, sent.photo_front_of_pack) });
  },
);
