import { isBefore } from 'date-fns';

import {
  ContentBlock,
  contentBlockMinSizeInDays,
  firstBlockInPlan,
  firstBlockInTest,
  lastBlockInPlan,
  lastBlockInTest,
} from './content-blocks';
import { ParticipantEventKey } from './participant-event-keys';
import { findEvent, type ParticipantEvent } from './participant-events';
import { getDayNumber } from './programme-days';

/** What tells a member's place in the programme. */
export interface ProgrammeDates {
  events: readonly ParticipantEvent[];
  /** The main test day, once it is chosen. */
  studyStart: Date | null;
  planStart?: Date;
  /** The first moment of the day on which the metabolic results came. */
  resultsDay?: Date;
}

export interface BlockAndDay {
  contentBlock: ContentBlock;
  /** The first is day 1, and the day before the block day -1. Null while the start is not known. */
  dayInBlock: number | null;
}

interface Phase {
  first: ContentBlock;
  last: ContentBlock;
  /** Counted from the start of the phase. */
  day: number | null;
}

export const continuousPlanBlocks = (): ContentBlock[] => Object.values(ContentBlock);

/** The blocks from `first` to `last`, each with the number of days before it. */
function getBlockOffsets(first: ContentBlock, last: ContentBlock) {
  const blocks = continuousPlanBlocks();
  let offset = 0;
  return blocks.slice(blocks.indexOf(first), blocks.indexOf(last) + 1).map((contentBlock) => {
    const start = { contentBlock, offset };
    offset += contentBlockMinSizeInDays(contentBlock);
    return start;
  });
}

/** The last block takes every later day, too. */
export function calcContentBlockAndDayInBlock(
  day: number | null,
  first: ContentBlock,
  last: ContentBlock,
): BlockAndDay {
  if (day === null) return { contentBlock: first, dayInBlock: null };
  const starts = getBlockOffsets(first, last);
  const { contentBlock, offset } = starts.findLast((start) => start.offset < day) ?? starts[0]!;
  return { contentBlock, dayInBlock: day - offset };
}

/** Nothing before the kit is scanned; the plan from the day of the results on; the test in between. */
function findPhase({ events, studyStart, planStart, resultsDay }: ProgrammeDates, date: Date) {
  if (!findEvent(events, ParticipantEventKey.BoxScanned)) return undefined;
  const dayOf = (start: Date | null | undefined) => (start ? getDayNumber(start, date) : null);
  const phase: Phase =
    resultsDay && !isBefore(date, resultsDay)
      ? { first: firstBlockInPlan(), last: lastBlockInPlan(), day: dayOf(planStart) }
      : { first: firstBlockInTest(), last: lastBlockInTest(), day: dayOf(studyStart) };
  return phase;
}

export function findBlockAndDay(dates: ProgrammeDates, date = new Date()): BlockAndDay {
  const phase = findPhase(dates, date);
  if (!phase) return { contentBlock: ContentBlock.PreTest, dayInBlock: null };
  return calcContentBlockAndDayInBlock(phase.day, phase.first, phase.last);
}

/** All blocks up to the one of that moment. */
export function getUnlockedContentBlocks(dates: ProgrammeDates, now = new Date()): ContentBlock[] {
  const blocks = continuousPlanBlocks();
  return blocks.slice(0, blocks.indexOf(findBlockAndDay(dates, now).contentBlock) + 1);
}

export interface BlockStart {
  contentBlock: ContentBlock;
  daysUntilBlockStart: number;
}

/** The blocks of the phase that are still to come. Those of a later phase have no date yet. */
export function getLockedContentBlocks(dates: ProgrammeDates, now = new Date()): BlockStart[] {
  const phase = findPhase(dates, now);
  if (!phase || phase.day === null) return [];
  const { first, last, day } = phase;
  // There is no day 0 to wait for.
  const today = day < 0 ? day + 1 : day;
  const unlocked = getUnlockedContentBlocks(dates, now);
  return getBlockOffsets(first, last)
    .filter(({ contentBlock }) => !unlocked.includes(contentBlock))
    .map(({ contentBlock, offset }) => ({
      contentBlock,
      daysUntilBlockStart: Math.max(0, offset + 1 - today),
    }));
}
