import { chapters, type Chapter } from '../data/lessons.ts';
import type { Member } from '../data/members.ts';

const DAY_MS = 24 * 3600 * 1000;

export interface Learner {
  member: Pick<Member, 'createdAt'>;
  now: Date;
  /** The chapters that the member has paid for. */
  bought: ReadonlySet<string>;
  finished: ReadonlySet<string>;
}

/** Whole days until the chapter opens; 0 when it is open. Whoever buys it needn’t wait. */
export function daysUntilOpen({ id, opensAfterDays }: Chapter, { member, now, bought }: Learner): number {
  if (bought.has(id)) return 0;
  const daysAsMember = Math.floor((now.getTime() - Date.parse(member.createdAt)) / DAY_MS);
  return Math.max(0, opensAfterDays - Math.max(0, daysAsMember));
}

export const finishedIn = ({ lessons }: Chapter, { finished }: Learner): number =>
  lessons.filter(({ id }) => finished.has(id)).length;

/** A lesson opens when the one before it is finished. */
export function isLessonOpen(chapter: Chapter, place: number, learner: Learner): boolean {
  const before = chapter.lessons[place - 1];
  return daysUntilOpen(chapter, learner) === 0 && (!before || learner.finished.has(before.id));
}

export const hasLessonsToDo = (learner: Learner): boolean =>
  chapters.some(
    (chapter) =>
      daysUntilOpen(chapter, learner) === 0 && finishedIn(chapter, learner) < chapter.lessons.length,
  );
