import { z } from 'zod';

import { foodCandidates } from '../../kept/food-candidates.ts';
import { found } from '../../refusals.ts';
import { createSwitch } from '../switch.ts';

/** Somebody looks at what members have sent, and can't score it. */
export const foodCandidateSwitch = createSwitch({
  fields: {
    /** The barcode of a food that members have sent. */
    unscored_food: z.string().optional(),
    unscored_food_name: z.string().optional(),
  },
  examples: ['/dev?unscored_food=1234567890128&unscored_food_name=Cod+liver+oil'],
  apply({ unscored_food: barcode, unscored_food_name: name }, { database, clock }) {
    if (!barcode) return;
    const { id } = found(foodCandidates(database).first({ barcode }), 'food candidate');
    foodCandidates(database).update(id, { actioned_at: clock.now().toISOString(), name });
  },
  state: ({ database }) => ({
    foodCandidates: foodCandidates(database)
      .all()
      .map(({ id, barcode }) => ({ barcode, link: `/mobile-app/could-not-score-food?id=${id}` })),
  }),
});
