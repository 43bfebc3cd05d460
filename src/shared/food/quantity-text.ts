import type { ServingSize } from '~/domain/meal/food';
import { GRAMS_IN, type Unit } from '~/domain/meal/unit';
import '~/translations/en/nutrition';
import { t } from '~/translations/i18n';
import { FormatQuantity, FormatServingQuantity } from '~/utils/format-quantity';
import { CalculateQuantity, readNumber, roundToStep } from '~/utils/quantities';

interface Portion {
  quantity: number | string;
  /** Number of portions in `quantity`, and how many of them were eaten. Default: 1. */
  serves?: number;
  servesEaten?: number;
  servingSize?: Pick<ServingSize, 'name'> | null;
  unit?: Unit | null;
}

/** Units for large amounts, such as kg for 1000 g or more. */
const largerUnits = {
  g: { unit: 'kg', size: 1000 },
  ml: { unit: 'l', size: 1000 },
  oz: { unit: 'lb', size: 16 },
} as const;

type LargerUnit = (typeof largerUnits)[keyof typeof largerUnits]['unit'];

const write = (amount: number, unit: Unit | LargerUnit, format = FormatServingQuantity) =>
  `${format(amount)} ${t(`units.abbreviation.${unit}`)}`;

/** Writes halves and quarters as fractions, and other amounts as decimals: 1.5 gives "1½". */
const writeLarge = (amount: number) =>
  Number.isInteger(4 * amount) ? FormatServingQuantity(amount) : FormatQuantity(amount, 2);

/** Returns the amount of a food in a serving, such as "2 × slice" or "1½ kg". */
export function getQuantityAndUnitText({
  quantity,
  serves = 1,
  servesEaten = 1,
  servingSize,
  unit,
}: Portion): string {
  const amount = CalculateQuantity({
    quantity: readNumber(quantity),
    serves,
    servesEaten,
    // Texts show at most two decimals. With a third one, 31.998 oz would become "1 lb 16 oz".
    decimalPlaces: unit === 'oz' ? 2 : 3,
  });
  if (servingSize) return `${FormatServingQuantity(amount)} × ${servingSize.name}`;
  if (!unit) return '-';

  const larger = unit in largerUnits ? largerUnits[unit as keyof typeof largerUnits] : undefined;
  if (!larger || amount < larger.size) return write(amount, unit);
  const rest = amount % larger.size;
  // Writes "1 lb 4 oz" instead of "1¼ lb".
  if (unit === 'oz' && rest >= 0.001)
    return `${write(Math.floor(amount / larger.size), larger.unit)} ${write(rest, unit)}`;
  return write(roundToStep(amount / larger.size, 0.001), larger.unit, writeLarge);
}

/**
 * Returns the amount of an ingredient that matched no food. Returns `undefined` if no amount was recognised.
 */
export function getQuantityAndUnitTextUnmatchedIngredient(
  grams: number | null | undefined,
  quantity: number | null | undefined,
  unit: string | null | undefined,
): string | undefined {
  const unitText = unit && Object.hasOwn(GRAMS_IN, unit) ? t(`units.abbreviation.${unit as Unit}`) : unit;
  const amount = [quantity, unitText].filter((part) => part !== null && part !== undefined && part !== '');
  if (amount.length > 0) return amount.join(' ');
  return grams ? `${grams} g` : undefined;
}
