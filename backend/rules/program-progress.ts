import type { ChallengeRule, Level, Program, Task } from '../tables/programs.ts';
import type { Body } from './body.ts';
import { totalOf, type EatenFood } from './eaten-foods.ts';
import { FOOD_LISTS } from './food-search.ts';
import { isGutBooster } from './gut-answer.ts';
import { plantsIn, scoreTogether } from './meal-score.ts';

/** A member's run through a programme. */
export interface UserProgram {
  id: string;
  username: string;
  programId: string;
  hasQuit?: boolean;
  /** Missing while the member is only invited. */
  startedAt?: string;
  /** What has become of each task, by its id. */
  tasks: Record<string, TaskRecord>;
}

export interface TaskRecord {
  /** When it was finished or skipped. */
  endedAt?: string;
  isSkipped?: boolean;
  /** What a challenge has counted. */
  counted: { itemId: string; at: string; /** The member's own. */ day?: string }[];
}

const NO_RECORD: TaskRecord = { counted: [] };

export const recordOf = ({ tasks }: UserProgram, { id }: Task): TaskRecord => tasks[id] ?? NO_RECORD;

/** Where the member is: the first task that has not ended. */
export const activeTaskOf = ({ levels }: Program, userProgram: UserProgram): Task | undefined =>
  userProgram.startedAt
    ? levels.flatMap(({ tasks }) => tasks).find((task) => !recordOf(userProgram, task).endedAt)
    : undefined;

export function taskStatus(task: Task, userProgram: UserProgram, active: Task | undefined) {
  const { endedAt, isSkipped } = recordOf(userProgram, task);
  if (endedAt) return isSkipped ? 'SKIPPED' : 'COMPLETED';
  return task.id === active?.id ? 'IN_PROGRESS' : 'NOT_STARTED';
}

/** When the last task of the level ended, once all have. */
export function endOfLevel({ tasks }: Level, userProgram: UserProgram): string | undefined {
  const ends = tasks.map((task) => recordOf(userProgram, task).endedAt ?? '');
  return ends.includes('') ? undefined : ends.sort().at(-1);
}

export function levelStatus(level: Level, userProgram: UserProgram, active: Task | undefined) {
  if (endOfLevel(level, userProgram)) return 'COMPLETED';
  return level.tasks.some(({ id }) => id === active?.id) ? 'IN_PROGRESS' : 'NOT_STARTED';
}

export function programStatus(program: Program, userProgram: UserProgram) {
  if (userProgram.hasQuit) return 'QUIT';
  if (!userProgram.startedAt) return 'NOT_STARTED';
  return activeTaskOf(program, userProgram) ? 'IN_PROGRESS' : 'COMPLETED';
}

export const goalOf = ({ days, items }: ChallengeRule): number => days ?? items ?? 1;

/** How much of the challenge is done: its items, or the days that have one. */
export const countOf = ({ days }: ChallengeRule, { counted }: TaskRecord): number =>
  days ? new Set(counted.map(({ at, day = at.slice(0, 10) }) => day)).size : counted.length;

/** Whether the foods of an item are what the challenge asks for. */
export function isWanted(
  { with: factor, atLeast = 1 }: ChallengeRule,
  eaten: readonly EatenFood[],
  body: Body,
): boolean {
  const hasFood = (isOne: (food: EatenFood['food']) => boolean) => eaten.some(({ food }) => isOne(food));
  switch (factor) {
    case undefined:
      return true;
    case 'PLANT':
      return plantsIn(eaten).length >= atLeast;
    case 'FIBRE':
      return totalOf(eaten).fibre >= atLeast;
    case 'SCORE':
      return (scoreTogether(eaten, body) ?? 0) >= atLeast;
    case 'FERMENTED':
      return hasFood(({ isFermented }) => isFermented);
    case 'GUT_BOOSTER':
      return hasFood((food) => isGutBooster(food, body));
    case 'KIV_MEAL_BOOSTERS_CURATED_LIST':
      return hasFood(FOOD_LISTS.KIV_MEAL_BOOSTERS);
    case 'KIV_ESSENTIALS_CURATED_LIST':
      return hasFood(FOOD_LISTS.KIV_ESSENTIALS);
  }
}

/** The task with one more item; it ends when the goal is reached. An item counts once. */
export function countItem(
  rule: ChallengeRule,
  record: TaskRecord,
  item: TaskRecord['counted'][number],
): TaskRecord {
  if (record.counted.some(({ itemId }) => itemId === item.itemId)) return record;
  const counted = [...record.counted, item];
  const isDone = countOf(rule, { counted }) >= goalOf(rule);
  return { ...record, counted, endedAt: isDone ? item.at : undefined };
}
