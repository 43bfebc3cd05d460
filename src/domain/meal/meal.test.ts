import { getTimeZone } from '~/utils/time-zone';

import { Dish, type DishData } from './dish';
import { Meal, type MealData } from './meal';
import { Serving, type ServingData } from './serving';
import { Unit } from './unit';

const UUID = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;

const serving = (id: string, more: Partial<ServingData> = {}): ServingData => ({
  id,
  food: { id: `food-${id}`, name: `Food ${id}` },
  quantity: '100',
  unit: Unit.grams,
  ...more,
});

const dish = (more: Partial<DishData> = {}): DishData => ({
  id: 'dish',
  name: 'Supper',
  servings: [serving('a')],
  ...more,
});

const meal = (more: MealData = {}) =>
  new Meal({
    id: 'meal',
    meal_type: 'breakfast',
    start_at: '2025-03-04T08:00:00.000Z',
    start_at_tz: 'Europe/London',
    dishes: [dish()],
    ...more,
  });

const sent = (submitted: Meal) => JSON.parse(JSON.stringify(submitted.prepareToSubmit()));

describe('creating and converting meals', () => {
  it('fills in missing fields and shortens numbers', () => {
    const fresh = new Meal({
      dishes: [dish({ servings: [serving('a', { quantity: '1.000', unit: undefined })] })],
    });
    expect(fresh.serialize()).toMatchObject({ photos: [], photo: null });
    expect(fresh.serialize().dishes[0]?.servings[0]).toMatchObject({
      quantity: '1',
      unit: null,
      serving_size: null,
    });
    expect(fresh.id).toMatch(UUID);
    expect(new Meal().id).not.toBe(new Meal().id);
  });

  it('changes nothing when a meal is created from plain data and converted back', () => {
    const plain = meal().serialize();
    expect(new Meal(plain).serialize()).toEqual(plain);
  });

  it('gives a cloned meal, its dishes and their servings new ids', () => {
    const original = meal().serialize();
    const clone = Meal.cloneMeal(original).serialize();
    const ids = [clone.id, clone.dishes[0]?.id, clone.dishes[0]?.servings[0]?.id];
    expect(new Set([...ids, 'meal', 'dish', 'a']).size).toBe(6);
    expect(clone).toMatchObject({ meal_type: 'breakfast', start_at: original.start_at });
  });

  it('creates dishes from foods and recipes', () => {
    const eaten = Serving.initFromFood({ id: 'oats', name: 'Oats', score: 80 }).serialize();
    expect(Dish.initFromServing(eaten).serialize()).toMatchObject({
      name: 'Oats',
      serves: 1,
      serves_eaten: 1,
      servings: [{ quantity: '1', eaten: '1.00', food: { id: 'oats', score: 80, photos: [] } }],
      start_at_tz: getTimeZone(),
    });

    const recipe = {
      id: 'recipe',
      number_of_servings: 4,
      servings: [new Serving(serving('a')).serialize()],
      photo: { url: 'soup.jpg' },
    };
    const fromRecipe = Dish.initFromRecipe(recipe).serialize();
    expect(fromRecipe).toMatchObject({
      name: '',
      serves: 4,
      photos: [{ url: 'soup.jpg' }],
      created_from_recipe_id: 'recipe',
    });
    expect(fromRecipe.serves_eaten).toBeUndefined();
    expect([fromRecipe.id, fromRecipe.servings[0]?.id]).toEqual([
      expect.stringMatching(UUID),
      expect.stringMatching(UUID),
    ]);
  });
});

describe('editing', () => {
  it.each([
    { serves: 4, serves_eaten: 2, stored: '100' },
    { serves: '2', serves_eaten: '0.5', stored: '200' },
    { serves: undefined, serves_eaten: '', stored: '50' },
    { serves: 0, serves_eaten: '0', stored: '50' },
  ])(
    'stores $stored in the dish if the member ate 50 g in $serves_eaten of $serves portions',
    ({ stored, ...portions }) => {
      const edited = meal({ dishes: [dish(portions)] });
      edited.updateServingFromDish('dish', serving('a', { quantity: '50' }));
      expect(edited.serialize().dishes[0]?.servings[0]?.quantity).toBe(stored);
    },
  );

  it('changes the amount of a serving and its unit', () => {
    const slice = { name: 'slice', unit: Unit.grams, amount: '30' };
    const edited = meal({ dishes: [dish({ serves: 3 })] });
    const held = () => edited.serialize().dishes[0]?.servings[0];

    edited.updateServingQuantityFromDish('dish', 'a', {
      quantity: 1.11111,
      servingSize: slice,
      unit: Unit.ounces,
    });
    expect(held()).toMatchObject({ quantity: '3.333', serving_size: slice, unit: null });
    edited.updateServingQuantityFromDish('dish', 'a', { unit: Unit.ounces });
    expect(held()).toMatchObject({ quantity: '3.333', serving_size: null, unit: 'oz' });
  });

  it('inserts servings at either end, without changing their amounts', () => {
    const edited = meal({ dishes: [dish({ serves: 2 })] });
    edited.insertServingIntoDish('dish', serving('last'), true);
    edited.insertServingsIntoDish('dish', [serving('1'), serving('2')]);
    edited.insertServingIntoDish('dish', serving('first'));
    const { servings } = edited.serialize().dishes[0]!;
    expect(servings.map(({ id }) => id)).toEqual(['first', '1', '2', 'a', 'last']);
    expect(new Set(servings.map(({ quantity }) => quantity))).toEqual(new Set(['100']));
  });

  it('gives a dish the name of the food that replaces its only one', () => {
    const edited = meal({ dishes: [dish(), dish({ id: 'two', servings: [serving('a'), serving('b')] })] });
    edited.replaceServingFromDish('dish', 'a', serving('new'));
    edited.replaceServingFromDish('two', 'a', serving('new'));
    expect(edited.dishes.map(({ name }) => name)).toEqual(['Food new', 'Supper']);
    expect(edited.dishes[1]?.servings.map(({ id }) => id)).toEqual(['new', 'b']);
  });

  it('gives a dish the name and picture of another food when its first food is removed', () => {
    const of = (name: string) => {
      const food = { id: name, name, photos: [{ url: `${name}.jpg` }] };
      return { id: name, food, quantity: 1 };
    };
    const edited = meal({ dishes: [Dish.initFromServing(of('Banana'))] });
    const [{ id }] = edited.dishes as [Dish];
    const look = () => edited.dishes.map(({ name, photos }) => [name, photos?.[0]?.url]);
    edited.insertServingIntoDish(id, of('Bread'));
    edited.insertServingIntoDish(id, of('Eggs'));
    edited.removeServingFromDish(id, 'Eggs');
    expect(look()).toEqual([['Banana', 'Banana.jpg']]);
    edited.replaceServingFromDish(id, 'Banana', of('Apple'));
    expect(look()).toEqual([['Apple', 'Apple.jpg']]);
    edited.removeServingFromDish(id, 'Apple');
    expect(look()).toEqual([['Bread', 'Bread.jpg']]);
  });

  it('throws if the dish doesn’t exist, and changes nothing', () => {
    const edited = meal();
    const before = edited.serialize();
    expect(() => edited.insertServingIntoDish('gone', serving('b'))).toThrow(
      'Dish can not be found while inserting a serving. Dish id: gone',
    );
    expect(edited.serialize()).toEqual(before);
  });
});

describe('submitting', () => {
  it('sends only the fields that the service accepts', () => {
    const submitted = meal({
      dishes: [
        dish({
          serves: '2',
          serves_eaten: 0,
          tags: ['quick'],
          photo_logging_suggestion_id: 'suggestion',
          unmatched_servings: [{ id: 'text' }],
          servings: [serving('a', { quantity: 0.1 + 0.2, unit: undefined, eaten: '1.0' })],
        }),
      ],
    });
    expect(sent(submitted)).toEqual({
      id: 'meal',
      activity_level: 0,
      photos: [],
      meal_type: 'Breakfast',
      name: '',
      dishes: [
        {
          id: 'dish',
          name: 'Supper',
          serves: 2,
          serves_eaten: 0,
          servings: [
            {
              id: 'a',
              food: { id: 'food-a' },
              unit: null,
              quantity: '0.3',
              product: null,
              food_state: null,
              quantity_method: null,
              eaten: '1.0',
              serving_size: null,
              custom_display_text: null,
            },
          ],
          start_at: '2025-03-04T08:00:00.000Z',
          start_at_tz: 'Europe/London',
          saved_at: [],
        },
      ],
      start_at: '2025-03-04T08:00:00.000Z',
      start_at_tz: 'Europe/London',
    });
  });

  it.each([
    [undefined, null],
    ['x'.repeat(200), 'x'.repeat(128)],
    [`${'x'.repeat(126)}🍲🍲`, `${'x'.repeat(126)}🍲`],
    [`${'x'.repeat(127)}🍲`, 'x'.repeat(127)],
  ])('shortens long names without splitting an emoji', (name, cut) => {
    expect(sent(meal({ dishes: [dish({ name })] })).dishes[0].name).toBe(cut);
  });

  it.each([
    [{ meal_type: undefined }, 'Undefined meal type found'],
    [{ start_at_tz: undefined }, 'Undefined start time found'],
    [{ dishes: [dish({ servings: [serving('a', { quantity: 'some' })] })] }, 'Invalid quantity found'],
  ])('throws for a meal with %j', (fault, message) => {
    expect(() => meal(fault).prepareToSubmit()).toThrow(
      `${message} while prepare meal data to submit (create or update)`,
    );
  });
});
