import { kivPlentaFoodIds } from '~/domain/meal/plenta';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import type { ServerMeal } from '~/services/journal/types';

import { buildTimelineItems, type TimelineItem } from './build-timeline-items';

const at = (hour: number, day = 4) => new Date(2025, 2, day, hour);

const meal = (id: string, hour: number, food: { id?: string; brand_name?: string } = {}): ServerMeal =>
  ({
    id,
    name: id,
    meal_type: 'Breakfast',
    start_at: at(hour).toISOString(),
    updated_at: '',
    dishes: [{ servings: [{ food: { id: 'oats', ...food } }] }],
  }) as unknown as ServerMeal;

const event = (event_type: string, measuredAt: Date): ParticipantEvent => ({
  id: `${event_type}-${measuredAt.getTime()}`,
  event_type,
  level: 0,
  measured_at: measuredAt.toISOString(),
  measured_at_tz: 'UTC',
  test_configuration_id: null,
  created_at: measuredAt.toISOString(),
});

const task = (eventType: string) => ({
  id: eventType,
  title: eventType,
  eventType,
  contentType: 'task' as const,
  image: { uri: '' },
});

const pressed: string[] = [];
const day: Parameters<typeof buildTimelineItems>[0] = {
  date: at(0),
  meals: [],
  prediction: null,
  completedTasks: [],
  completedBloodTests: [],
  events: [],
  studyStart: null,
  isCookiesSetMeal: false,
  onMealPress: ({ id }) => pressed.push(`meal ${id}`),
  onSetMealPress: ({ id }) => pressed.push(`set meal ${id}`),
  onTaskPress: (key) => pressed.push(key),
  onBloodTestPress: ({ id }) => pressed.push(`blood test ${id}`),
};

const nameOf = (item: TimelineItem) => (item.type === 'meal' ? item.meal.id : item.title);

test('lists the meals of a day from last to first, with a warning above each one with too much fat', () => {
  const exceedances = ['burger', 'muffins', 'crisps'].map((meal_id) => ({ meal_id }));
  const read = (score: number) =>
    buildTimelineItems({
      ...day,
      meals: [
        meal('burger', 13),
        meal('porridge', 8, { id: kivPlentaFoodIds[0] }),
        meal('muffins', 9, { brand_name: 'Kiv' }),
        meal('crisps', 20),
      ],
      prediction: { score, fat_threshold: { threshold_exceedances: exceedances } },
    }).map(nameOf);
  const warning = 'Keep an eye on your fat intake';
  expect(read(69.5)).toEqual([
    'You boosted your biome',
    warning,
    'crisps',
    warning,
    'burger',
    'Breakfast muffins',
    'porridge',
  ]);
  expect(read(69.4)).toContain('Too much or low-quality fat');
});

test('lists completed tasks by their time, and opens them when they are pressed', () => {
  const events = [
    // The member has taken the sample again in a retest.
    event('SETUP_STOOL_SAMPLE', at(7, 30)),
    event('SETUP_STOOL_SAMPLE', at(10)),
    event('REFLECT_BIOLOGY_TASK', at(21, 5)),
    event('REFLECT_BIOLOGY_TASK', at(22)),
  ];
  const card = { id: 'card', measured_at: at(15).toISOString(), measured_at_tz: 'UTC' };
  const items = buildTimelineItems({
    ...day,
    events,
    meals: [meal('muffins', 9, { brand_name: 'Kiv' })],
    completedTasks: ['SETUP_STOOL_SAMPLE', 'REFLECT_BIOLOGY_TASK', 'NEVER_DONE'].map(task),
    completedBloodTests: [{ ...card, blood_spot_card_type: 60, blood_test_type: 'TASSO' }],
  });
  const texts = items.map((item) => (item.type === 'completed-todo-item' ? item.descriptors.join(' ') : ''));
  expect(items.map(nameOf)).toEqual([
    'REFLECT_BIOLOGY_TASK',
    'Blood test',
    'SETUP_STOOL_SAMPLE',
    'Breakfast muffins',
  ]);
  expect(texts.slice(0, 3)).toEqual(['22:00 Complete', '15:00 Complete', '10:00 Complete']);
  for (const item of items) item.onPress?.();
  expect(pressed).toEqual([
    'REFLECT_BIOLOGY_TASK',
    'blood test card',
    'SETUP_STOOL_SAMPLE',
    'set meal muffins',
  ]);
});
