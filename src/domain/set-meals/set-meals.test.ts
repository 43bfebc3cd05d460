import { getCurrentFastingSetMealDetails, getSetMealDueTime, mealContainsKivFood } from './logged-set-meals';
import { formatSetMealBarcode } from './set-meal-barcodes';
import { convertSetMealType, type SetMealConfig } from './set-meal-config';
import { compareTodoItems, TodoOrder, type TodoPlace } from './todo-order';

const food = (brand_name?: string) => ({ food: { brand_name } });

const breakfast = {
  meal_type: 'Breakfast',
  start_at: '2025-03-04T08:15:00Z',
  dishes: [{ servings: [food('Kiv')] }, { servings: [food('Oatly')] }],
};

const config = (changes: Partial<SetMealConfig>): SetMealConfig => ({
  date: '2025-03-04',
  set_meal_type: 'l',
  set_meal_context_type: 'LUNCH_240_POST_BREAKFAST',
  fasting_period: 120,
  ...changes,
});

it('recognises a set meal by the brand of its first food', () => {
  expect(mealContainsKivFood(breakfast)).toBe(true);
  expect(mealContainsKivFood({ ...breakfast, dishes: [{ servings: [food('Oatly'), food('Kiv')] }] })).toBe(
    false,
  );
  expect(mealContainsKivFood({ ...breakfast, dishes: [] })).toBe(false);
});

it.each([
  [config({}), '2025-03-04T12:15:00.000Z'],
  [config({ set_meal_context_type: 'LUNCH_180_POST_BREAKFAST' }), '2025-03-04T11:15:00.000Z'],
  [config({ set_meal_context_type: 'LATE_LUNCH' }), '2025-03-04T08:15:00.000Z'],
  [config({ set_meal_type: 's' }), undefined],
])('calculates when a set lunch is due from the time of the set breakfast (case %#)', (setMeal, due) => {
  expect(getSetMealDueTime(setMeal, [breakfast])?.toISOString()).toBe(due);
  expect(getSetMealDueTime(setMeal, [])).toBeUndefined();
});

it('lists the fasts that are still running', () => {
  const twoHours = { setMealConfig: config({}), meal: breakfast };
  const none = { setMealConfig: config({ fasting_period: 0 }), meal: breakfast };
  const fastsAt = (time: string) => getCurrentFastingSetMealDetails([none, twoHours], new Date(time));
  expect(fastsAt('2025-03-04T10:14:59Z')).toEqual([twoHours]);
  expect(fastsAt('2025-03-04T10:15:00Z')).toEqual([]);
});

it('converts barcodes and the letters for meal types', () => {
  expect(['MEAL22', 'MEAL-22', 'X MEAL'].map(formatSetMealBarcode)).toEqual(['MEAL-22', 'MEAL-22', 'X MEAL']);
  expect(convertSetMealType('d')).toBe('Dinner');
  expect(() => convertSetMealType('x' as 'd')).toThrow('Unhandled set meal type: x');
});

it('sorts overdue items first, then by priority, meal and minutes', () => {
  const { InProgressFasting, SetMeal, LessonTask } = TodoOrder;
  const inOrder: Record<string, TodoPlace> = {
    'overdue task': { isOverdue: true, sortPriority: LessonTask },
    'overdue lunch': { isOverdue: true, sortPriority: SetMeal, dependentMealType: 'Lunch' },
    'running fast': { sortPriority: InProgressFasting, dependentMealType: 'Lunch' },
    breakfast: { sortPriority: SetMeal, minutesFromDependentMealType: 0 },
    'blood test': { sortPriority: SetMeal },
    lunch: { sortPriority: SetMeal, dependentMealType: 'Breakfast', minutesFromDependentMealType: 180 },
    'later lunch': {
      sortPriority: SetMeal,
      dependentMealType: 'Breakfast',
      minutesFromDependentMealType: 240,
    },
    task: { sortPriority: LessonTask },
  };
  const sorted = Object.entries(inOrder)
    .toReversed()
    .sort(([, a], [, b]) => compareTodoItems(a, b));
  expect(sorted.map(([name]) => name)).toEqual(Object.keys(inOrder));
});
