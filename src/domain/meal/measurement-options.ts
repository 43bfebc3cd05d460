import type { Food, ServingSize } from './food';
import type { MeasurementOption } from './measurement';
import type { PlainServing } from './serving';
import { Unit } from './unit';

const inUnit = (displayName: string, unit: Unit): MeasurementOption => ({
  measurementType: 'unit',
  displayName,
  unit,
});

export const FoodMeasurementUSOptions: readonly MeasurementOption[] = [
  inUnit('cups', Unit.usCups),
  inUnit('oz', Unit.ounces),
  inUnit('grams', Unit.grams),
  inUnit('milliliters', Unit.millilitres),
  inUnit('fluid ounces', Unit.usFluidOunces),
  inUnit('pints', Unit.usPints),
  inUnit('teaspoons', Unit.usTeaspoon),
  inUnit('tablespoons', Unit.usTablespoon),
];

export const FoodMeasurementGBOptions: readonly MeasurementOption[] = [
  inUnit('grams', Unit.grams),
  inUnit('oz', Unit.ounces),
  inUnit('millilitres', Unit.millilitres),
  inUnit('fluid ounces', Unit.fluidOunces),
  inUnit('pints', Unit.pints),
  inUnit('teaspoons', Unit.usTeaspoon),
  inUnit('tablespoons', Unit.usTablespoon),
];

export const DefaultRecipeMeasurementOptions: readonly MeasurementOption[] = [
  { measurementType: 'servings', displayName: 'servings' },
  { measurementType: 'percentage', displayName: 'percentage %' },
];

/** Serving sizes of this type describe the edible part of a food. They aren't portions. */
const EDIBLE_PART = 'ep';

const asOption = (servingSize: ServingSize): MeasurementOption => ({
  measurementType: 'serving-size',
  displayName: servingSize.name,
  servingSize,
});

/** Returns the option with which an amount was measured, or `undefined` if it isn't in `options`. */
export function findMatchingMeasurementOption(
  options: readonly MeasurementOption[],
  size: ServingSize | null | undefined,
  unit: Unit | null | undefined,
): MeasurementOption | undefined {
  if (unit) return options.find((option) => option.unit === unit);
  if (!size) return undefined;
  return options.find(
    ({ servingSize, displayName }) =>
      (size.id !== undefined && servingSize?.id === size.id) || displayName === size.name,
  );
}

/**
 * Returns all ways to measure a food: its portions, and the country's units if the food allows them. Always
 * includes the unit or portion of an existing amount. Otherwise, a cup in an American recipe would become a
 * slice for a British member.
 */
export function listFoodMeasurementOptions(
  food: Food,
  country: string | undefined,
  { unit, serving_size: size }: Pick<PlainServing, 'unit' | 'serving_size'> = {},
): MeasurementOption[] {
  const ofItsKind = food.archetype?.serving_sizes ?? [];
  const portions = [...(food.serving_sizes ?? []), ...ofItsKind.filter(({ type }) => type !== EDIBLE_PART)];
  const units = country === 'GB' ? FoodMeasurementGBOptions : FoodMeasurementUSOptions;
  const offered = [...portions.map(asOption), ...(food.can_weigh_manually ? units : [])];
  if (findMatchingMeasurementOption(offered, size, unit)) return offered;
  if (!unit) return size?.name ? [...offered, asOption(size)] : offered;
  const known = [...FoodMeasurementGBOptions, ...FoodMeasurementUSOptions];
  return [...offered, ...known.filter((option) => option.unit === unit).slice(0, 1)];
}
