import type { ChallengeRule, Level, Program, Task } from '../../tables/programs.ts';
import { FOOD_LISTS } from '../food-texts/food-search.ts';
import type { Body } from '../scores/body.ts';
import { totalOf, type EatenFood } from '../scores/eaten-foods.ts';
import { isGutBooster } from '../scores/gut-answer.ts';
import { plantsIn, scoreTogether } from '../scores/meal-score.ts';

/** A member's progress in a programme. */
export interface UserProgram {
  id: string;
  username: string;
  programId: string;
  hasQuit?: boolean;
  /** Missing while the member is only invited. */
  startedAt?: string;
  /** Progress in each task, by the task's id. */
  tasks: Record<string, TaskRecord>;
}

export interface TaskRecord {
  /** When it was finished or skipped. */
  endedAt?: string;
  isSkipped?: boolean;
  /** The meals, recipes or foods that counted for a challenge. */
  counted: { itemId: string; at: string; /** The member's local day. */ day?: string }[];
}

const NO_RECORD: TaskRecord = { counted: [] };

export const recordOf = ({ tasks }: UserProgram, { id }: Task): TaskRecord => tasks[id] ?? NO_RECORD;

/** Returns the first task that hasn't been finished or skipped, if the member has begun the programme. */
export const activeTaskOf = ({ levels }: Program, userProgram: UserProgram): Task | undefined =>
  userProgram.startedAt
    ? levels.flatMap(({ tasks }) => tasks).find((task) => !recordOf(userProgram, task).endedAt)
    : undefined;

export function taskStatus(task: Task, userProgram: UserProgram, active: Task | undefined) {
  const { endedAt, isSkipped } = recordOf(userProgram, task);
  if (endedAt) return isSkipped ? 'SKIPPED' : 'COMPLETED';
  return task.id === active?.id ? 'IN_PROGRESS' : 'NOT_STARTED';
}

/** Returns when the last task of the level ended, or `undefined` while a task is left. */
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

/** Returns how many items have counted for the challenge or, if it asks for days, on how many days. */
export const countOf = ({ days }: ChallengeRule, { counted }: TaskRecord): number =>
  days ? new Set(counted.map(({ at, day = at.slice(0, 10) }) => day)).size : counted.length;

/** Whether a meal, recipe or food that consists of these foods counts for the challenge. */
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

/** Adds an item to the record, and ends the task once its goal is reached. Each item counts only once. */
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
