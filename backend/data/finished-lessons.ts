import type { MembersOnly } from '../request.ts';
import type { Learner } from '../rules/learning.ts';
import { collection } from './collection.ts';
import { ledger } from './ledger.ts';

export const finishedLessons = collection<{ id: string; username: string; lessonId: string }>(
  'finished_lesson',
  ['username'],
);

/** What decides how far the member is in their lessons. */
export function learnerOf({ database, clock, member }: MembersOnly['Variables']): Learner {
  const finished = finishedLessons(database).all({ username: member.id });
  return {
    member,
    now: clock.now(),
    entries: ledger(database).all({ username: member.id }),
    finished: new Set(finished.map(({ lessonId }) => lessonId)),
  };
}
