import { bucketizeMealCount } from './meal-count';
import { calculateDishQuantity, type MeasurementOption } from './measurement';

const by = (measurementType: string) =>
  ({ measurementType, displayName: measurementType }) as MeasurementOption;

it.each([
  [{ number_of_servings: 4 }, 'percentage', 25, { serves: 4, serves_eaten: 1 }],
  [{ serves: '3' }, 'percentage', 33.3, { serves: 3, serves_eaten: 0.999 }],
  [{ serves: 4 }, 'servings', 2, { serves: 4, serves_eaten: 2 }],
  [{ serves: 0 }, 'servings', 2, { serves: 1, serves_eaten: 2 }],
  [{ serves: 4 }, 'servings', undefined, undefined],
  [{ serves: 4 }, 'unit', 250, { serves: 1, serves_eaten: 1 }],
])(
  'calculates the portions of the dish %j, measured by %s with the quantity %s',
  (dish, type, quantity, expected) => {
    expect(calculateDishQuantity(dish, { option: by(type), quantity })).toEqual(expected);
  },
);

it('throws for an unknown type of measurement', () => {
  expect(() => calculateDishQuantity({}, { option: by('cups'), quantity: 1 })).toThrow(
    'with given measurement option. {"measurementType":"cups","displayName":"cups"}',
  );
});

it('groups counts above 5 meals into ranges', () => {
  expect([5, 6, 10, 11, 100, 101].map(bucketizeMealCount)).toEqual([
    '5',
    '6-10',
    '6-10',
    '11-20',
    '91-100',
    '101-110',
  ]);
});
