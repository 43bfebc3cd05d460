import type { MeasurementOption, MeasurementParams } from '~/domain/meal/measurement';
import { Unit } from '~/domain/meal/unit';
import { getQuantityAndUnitText } from '~/shared/food/quantity-text';
import type { Confirmable } from '~/store/slices/confirmable-quantity-modal';
import { readNumber } from '~/utils/quantities';

import { eatenOf } from './default-measurement';

type ReplacedServing = Confirmable['servingToReplace'];

/** Units by the words that recipes use for them. */
const unitsByWord: Record<string, Unit> = {
  gram: Unit.grams,
  grams: Unit.grams,
  grammes: Unit.grams,
  ounces: Unit.ounces,
  ounce: Unit.ounces,
  millilitres: Unit.millilitres,
  millilitre: Unit.millilitres,
  mls: Unit.millilitres,
  'fluid ounces': Unit.fluidOunces,
  'fluid ounce': Unit.fluidOunces,
  'fluid oz': Unit.fluidOunces,
  pints: Unit.pints,
  pint: Unit.pints,
  teaspoons: Unit.usTeaspoon,
  teaspoon: Unit.usTeaspoon,
  tsp: Unit.usTeaspoon,
  tablespoons: Unit.usTablespoon,
  tablespoon: Unit.usTablespoon,
  tbsp: Unit.usTablespoon,
  cups: Unit.usCups,
  cup: Unit.usCups,
};

function readAmount(replaced: ReplacedServing): { quantity: number; unit: string } | undefined {
  if (!replaced) return undefined;
  if ('quantity' in replaced) {
    const quantity = readNumber(replaced.quantity);
    return quantity && replaced.unit ? { quantity, unit: replaced.unit } : undefined;
  }
  const { serving_unit_quantity, serving_unit, serving_weight_in_grams } = replaced;
  if (serving_unit_quantity && serving_unit) return { quantity: serving_unit_quantity, unit: serving_unit };
  return serving_weight_in_grams ? { quantity: serving_weight_in_grams, unit: Unit.grams } : undefined;
}

/**
 * Returns the eaten amount of the replaced ingredient. Returns `undefined` if the new food can't be measured
 * in its unit.
 */
export function getMeasurementParamForTextServing(
  replaced: ReplacedServing,
  options: readonly MeasurementOption[],
  dish?: Confirmable['dish'],
): MeasurementParams | undefined {
  const amount = readAmount(replaced);
  if (!amount) return undefined;
  const option = options.find(({ unit }) => unit && [amount.unit, unitsByWord[amount.unit]].includes(unit));
  return option && { option, quantity: eatenOf(amount.quantity, dish) };
}

export function getSuggestionText(
  suggested: MeasurementParams | undefined,
  replaced: ReplacedServing,
  dish?: Confirmable['dish'],
): string | undefined {
  if (suggested) return `${suggested.quantity} ${suggested.option.displayName}`;
  if (!replaced) return undefined;
  if (!('quantity' in replaced)) return replaced.original_text;
  const { quantity, unit, serving_size: servingSize } = replaced;
  return getQuantityAndUnitText({ quantity: eatenOf(quantity, dish), unit, servingSize });
}
