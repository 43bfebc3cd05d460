import { CalculateQuantity, FormatQuantityForBackend, readNumber } from '~/utils/quantities';

import type { PlainDish } from './dish';
import { readPortions } from './portions';
import type { PlainServing } from './serving';

/** Returns the foods of a dish, with the amounts that the member ate. */
export const eatenServingsOf = ({ servings, serves, serves_eaten }: PlainDish): PlainServing[] =>
  servings.map((serving) => ({
    ...serving,
    quantity: FormatQuantityForBackend(
      CalculateQuantity({
        quantity: readNumber(serving.quantity),
        serves: readPortions(serves) || 1,
        servesEaten: readPortions(serves_eaten) || 1,
      }),
    ),
  }));
