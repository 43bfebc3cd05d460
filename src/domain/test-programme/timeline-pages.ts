import type { TimelineContentItem } from './timeline-content';
import { TIMELINE_TABLE } from './timeline-table';

interface Hosts {
  /** URL of the content system, which has the pictures. */
  cms: string;
  helpCentre: string;
}

/** These open a help-centre article; all other lessons are web forms. */
const ARTICLES: Record<string, string> = {
  BROWSE_EXPERIMENT_LIBRARY: '2000201-the-experiment-library',
  LEARN_PREPARE_FOR_YOUR_BLOOD_SUGAR_EXPERIMENTS: '2000202-prepare-for-your-experiments',
};

/** Lessons in which the member does something, and their titles once it’s done. Others keep theirs. */
const DONE_LESSONS: Record<string, string> = {
  TASK_ADD_FAVORITE_RECIPE_FROM_SCRATCH: 'Favourite recipe added',
  ADD_YOUR_FAVORITE_RECIPE_FROM_SCRATCH_CPA: 'Favourite recipe added',
  CHECK_IN_WITH_YOUR_GUT_CPA: 'Checked in with your gut',
  PREPARE_YOUR_MEAL_PLAN_CPA: 'Meal plan prepared',
  SAVE_YOUR_GUT_BOOSTERS_CPA: 'Gut boosters saved',
  SCAN_YOUR_FAVORITES_CPA: 'Favourites scanned',
  SET_YOUR_WATER_GOAL_CPA: 'Water goal set',
  LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_1: 'Blood sugar curve 1 checked',
  LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_2: 'Blood sugar curve 2 checked',
  LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_3: 'Blood sugar curve 3 checked',
  LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_4: 'Blood sugar curve 4 checked',
  LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_5: 'Blood sugar curve 5 checked',
};

const TASKS_WITH_FORM = [
  'DESCRIBE_YOUR_DIET_FFQ',
  'SETUP_DEFROST_MEAL_1',
  'REFLECT_BIOLOGY_TASK',
  'COMPLETE_PROFILING_SURVEY',
];

const FIRST_ID = 20_000_001;

function readRow(row: string, place: number, { cms, helpCentre }: Hosts): TimelineContentItem {
  const cells = row.split('|').map((cell) => cell.trim());
  const [key = '', name = '', typeDescriptor, priority, picture = '', doneTitle] = cells;
  const id = String(FIRST_ID + place);
  const isTask = doneTitle !== undefined;
  const article = ARTICLES[key];
  const hasForm = isTask ? TASKS_WITH_FORM.includes(key) : !article;
  return {
    id,
    name,
    contentType: isTask ? 'task' : 'lesson',
    typeDescriptor,
    eventType: { key },
    // Pictures of foods share one folder. For all others, `picture` includes the folder.
    icon: { url: `${cms}/${picture.includes('/') ? 'assets' : 'pictures/food'}/${picture}.webp` },
    completedTitle: doneTitle ?? DONE_LESSONS[key] ?? name,
    url: article ? `${helpCentre}/en/articles/${article}` : '',
    typeformId: hasForm ? id : '',
    priority: priority ? Number(priority) : null,
  };
}

/** Returns the content of the timeline, page by page. */
export function readTimelinePages(hosts: Hosts): TimelineContentItem[][] {
  let place = 0;
  return TIMELINE_TABLE.trim()
    .split('\n\n')
    .map((page) =>
      page.split('\n').map((row) => {
        place += 1;
        return readRow(row, place, hosts);
      }),
    );
}
