import { z } from 'zod';

import { TimeAfterBreakfast } from '~/domain/set-meals/blood-test-times';
import { BloodTestType } from '~/domain/test-programme/study';
import type { taskApi } from '~/services/monolith/blood-spot-cards';

import type { AnswerTo } from '../answers.ts';
import { bloodSpotCards, type BloodSpotCard } from '../kept/blood-spot-cards.ts';
import { ownEntry, saveOwnEntry } from '../own-entry.ts';
import { refuse } from '../refusals.ts';
import { createService, readBody } from '../request.ts';
import { instant } from '../times.ts';

/** The members' records of the blood tests that they take at home. */
export const bloodSpotCardsService = createService();

const photo = z.object({ id: z.string().max(100) });

const sentCard = z.object({
  id: z.string().min(1).max(100),
  measured_at: instant,
  measured_at_tz: z.string().max(100),
  blood_spot_card_type: z.literal(Object.values(TimeAfterBreakfast)),
  blood_test_type: z.enum(BloodTestType).nullish(),
  barcode: z.string().max(200).nullish(),
  spots_photo: photo.nullish(),
  barcode_photo: photo.nullish(),
});

const cardRecord = ({ username: _, ...card }: BloodSpotCard) => card;

bloodSpotCardsService.get('/', (c): AnswerTo<typeof taskApi, 'getBloodSpotCards'> =>
  c.json({ results: bloodSpotCards(c.var.database).all({ username: c.var.member.id }).map(cardRecord) }),
);

bloodSpotCardsService.get('/:id', (c): AnswerTo<typeof taskApi, 'getBloodSpotCard'> =>
  c.json(cardRecord(ownEntry(c, bloodSpotCards, c.req.param('id'), 'card'))),
);

bloodSpotCardsService.post('/', async (c): Promise<AnswerTo<typeof taskApi, 'completeBloodSpotCard'>> =>
  c.json(cardRecord(saveOwnEntry(c, bloodSpotCards, await readBody(c, sentCard))), 201),
);

bloodSpotCardsService.put('/:id', async (c): Promise<AnswerTo<typeof taskApi, 'updateBloodSpotCard'>> => {
  const { id } = ownEntry(c, bloodSpotCards, c.req.param('id'), 'card');
  const card = await readBody(c, sentCard);
  if (card.id !== id) return refuse(400, 'The address and the body have different ids.');
  return c.json(cardRecord(saveOwnEntry(c, bloodSpotCards, card)));
});
