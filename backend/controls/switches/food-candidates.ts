import { z } from 'zod';

import { foodCandidates } from '../../kept/food-candidates.ts';
import { found } from '../../refusals.ts';
import { createSwitch } from '../switch.ts';

/**
 * Marks a food as reviewed by our team. A member has sent photos of its pack, because it was missing in the app.
 * The link in `state` opens the screen that tells the member why the food has no score.
 */
export const foodCandidateSwitch = createSwitch({
  fields: {
    /** Barcode of the food. */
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
