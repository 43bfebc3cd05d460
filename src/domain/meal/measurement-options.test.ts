import { listFoodMeasurementOptions } from './measurement-options';
import { Unit } from './unit';

const size = (name: string, type?: string) => ({ name, type, unit: Unit.grams, amount: '30' });
const bread = {
  id: 'bread',
  name: 'Bread',
  serving_sizes: [size('slice')],
  archetype: { serving_sizes: [size('loaf'), size('crumb', 'ep')] },
};
const namesIn = (country: string | undefined, can_weigh_manually?: boolean) =>
  listFoodMeasurementOptions({ ...bread, can_weigh_manually }, country).map(({ displayName }) => displayName);

it('offers the portions of a food and the units of the country', () => {
  expect(namesIn('GB')).toEqual(['slice', 'loaf']);
  expect(namesIn('GB', true)).toHaveLength(2 + 7);
  expect(namesIn(undefined, true)).toEqual(expect.arrayContaining(['slice', 'cups']));
});
