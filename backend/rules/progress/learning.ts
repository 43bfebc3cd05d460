import { chapters, type Chapter } from '../../tables/lessons.ts';

const DAY_MS = 24 * 3600 * 1000;

export interface Learner {
  member: { createdAt: string };
  now: Date;
  /** Ids of the chapters and lessons that the member has paid for. */
  bought: ReadonlySet<string>;
  finished: ReadonlySet<string>;
}

/** Returns how many days are left until this many days after joining, or 0 if they have passed. */
function daysUntil(daysAfterJoining: number, { member, now }: Learner): number {
  const daysAsMember = Math.floor((now.getTime() - Date.parse(member.createdAt)) / DAY_MS);
  return Math.max(0, daysAfterJoining - Math.max(0, daysAsMember));
}

/** Returns 0 if the chapter is open: its day has come, or the member has bought it. */
export const daysUntilOpen = ({ id, opensAfterDays }: Chapter, learner: Learner): number =>
  learner.bought.has(id) ? 0 : daysUntil(opensAfterDays, learner);

/** Returns 0 if the sale of the chapter has begun. */
export const daysUntilSale = ({ sellsAfterDays = 0 }: Chapter, learner: Learner): number =>
  daysUntil(sellsAfterDays, learner);

export const finishedIn = ({ lessons }: Chapter, { finished }: Learner): number =>
  lessons.filter(({ id }) => finished.has(id)).length;

/** Whether the lesson is open. Needs an open chapter, and the lesson before it finished or this one bought. */
export function isLessonOpen(chapter: Chapter, place: number, learner: Learner): boolean {
  if (daysUntilOpen(chapter, learner) > 0) return false;
  const before = chapter.lessons[place - 1];
  const id = chapter.lessons[place]?.id ?? '';
  return !before || learner.finished.has(before.id) || learner.bought.has(id);
}

export const hasLessonsToDo = (learner: Learner): boolean =>
  chapters.some(
    (chapter) =>
      daysUntilOpen(chapter, learner) === 0 && finishedIn(chapter, learner) < chapter.lessons.length,
  );
