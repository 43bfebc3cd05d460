import type { ContentBlock } from './content-blocks';
import { sortValueForDay, type TimelineSchedule } from './timeline';
import { mapTimelineContentToTodoData, type TimelineContentItem, type TodoData } from './timeline-content';

/** Lessons that are listed with the tasks of a day, and not with the other lessons. */
const taskLikeLessons: readonly string[] = [
  'HAVE_QUESTIONS_ABOUT_YOUR_SENSOR',
  'HOW_TO_TEST_YOUR_OWN_MEALS_CPA',
  'HOW_TO_TEST_YOUR_OWN_MEALS_CPA_NS',
  'GET_THE_MOST_OUT_OF_YOUR_SENSOR_CPA',
  'TODAY_YOUR_LAST_DAY_OF_TESTING_CPA',
  'LIVING_WITHOUT_YOUR_SENSOR_CPA',
];

const experimentLessons: readonly string[] = [
  'PREPARE_FOR_YOUR_EXPERIMENTS_CPA',
  'BROWSE_EXPERIMENT_LIBRARY',
];

/** Whether an item belongs in a day's to-do list, in the diary and on the home tab. */
export const contentToIncludeInJournalTasks = ({ contentType, eventType }: TimelineContentItem): boolean =>
  contentType !== 'lesson' || taskLikeLessons.includes(eventType.key);

export const lessonToDisplayByBlockAndDay = ({
  contentType,
  eventType: { key },
}: TimelineContentItem): boolean =>
  contentType === 'lesson' && !taskLikeLessons.includes(key) && !experimentLessons.includes(key);

/** Returns the items by their keys. If several have the same key, uses the last one. */
export const getContentByEventKey = (
  items: readonly TimelineContentItem[],
): ReadonlyMap<string, TimelineContentItem> => new Map(items.map((item) => [item.eventType.key, item]));

/** Returns the to-do data for the keys, in the same order. Skips keys without content. */
export const toTodoData = (
  keys: readonly string[],
  content: ReadonlyMap<string, TimelineContentItem>,
): TodoData[] => mapTimelineContentToTodoData(keys.flatMap((key) => content.get(key) ?? []));

export interface LessonsOfDay {
  day: string;
  data: TodoData[];
}

/** The order of the blocks in lists: the latest comes first, except for the test day. */
const orderOfBlocks: readonly ContentBlock[] = [
  'thrive',
  'test_day',
  '402',
  '401',
  '302',
  '301',
  '203',
  '202',
  '201',
  '103',
  '102',
  '101',
  'pre_test',
];

/** Returns the lessons of the schedule, the latest first. `unlocked` limits them to some blocks. */
export function getLessonsByBlock(
  schedule: TimelineSchedule | undefined,
  items: readonly TimelineContentItem[],
  unlocked?: readonly ContentBlock[],
) {
  const lessons = getContentByEventKey(
    items.filter(lessonToDisplayByBlockAndDay).filter((item) => !item.typeDescriptor?.includes('Challenge')),
  );
  const blocks = schedule ? orderOfBlocks.filter((block) => unlocked?.includes(block) ?? true) : [];
  const contentByBlockByDay = new Map(
    blocks.map((block): [ContentBlock, LessonsOfDay[]] => {
      const days = Object.entries(schedule?.byBlockDay[block] ?? {});
      days.sort(([one], [other]) => sortValueForDay(other) - sortValueForDay(one));
      return [block, days.map(([day, keys]) => ({ day, data: toTodoData(keys, lessons).reverse() }))];
    }),
  );
  const flatOrderedContent = [...contentByBlockByDay].map(([block, days]) => ({
    block,
    data: days.flatMap(({ data }) => data),
  }));
  return { contentByBlockByDay, flatOrderedContent };
}
