import { CalculateQuantity, FormatQuantityForBackend, readNumber } from '~/utils/quantities';

import type { PlainDish } from './dish';
import { readPortions } from './portions';
import type { PlainServing } from './serving';

/** The foods of a dish, each in the amount that was eaten of it. */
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
