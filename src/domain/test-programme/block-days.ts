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

/** The data that decides how far a member is in the programme. */
export interface ProgrammeDates {
  events: readonly ParticipantEvent[];
  /** Start of the main test day. `null` until it is chosen. */
  studyStart: Date | null;
  planStart?: Date;
  /** Start of the day on which the metabolic results arrived. */
  resultsDay?: Date;
}

export interface BlockAndDay {
  contentBlock: ContentBlock;
  /** 1 is the first day of the block, and -1 the day before it. `null` if the start isn't known. */
  dayInBlock: number | null;
}

interface Phase {
  first: ContentBlock;
  last: ContentBlock;
  /** Counted from the start of the phase. */
  day: number | null;
}

export const continuousPlanBlocks = (): ContentBlock[] => Object.values(ContentBlock);

/** Returns the blocks from `first` to `last`, each with the number of days before it. */
function getBlockOffsets(first: ContentBlock, last: ContentBlock) {
  const blocks = continuousPlanBlocks();
  let offset = 0;
  return blocks.slice(blocks.indexOf(first), blocks.indexOf(last) + 1).map((contentBlock) => {
    const start = { contentBlock, offset };
    offset += contentBlockMinSizeInDays(contentBlock);
    return start;
  });
}

/** Returns the block of a day, and its number in that block. The last block includes all later days. */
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

/**
 * Returns the phase of a date: the plan from the day of the results on, and the test before that. Returns
 * `undefined` if the kit isn't scanned yet.
 */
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

/** Returns all blocks up to the current one. */
export function getUnlockedContentBlocks(dates: ProgrammeDates, now = new Date()): ContentBlock[] {
  const blocks = continuousPlanBlocks();
  return blocks.slice(0, blocks.indexOf(findBlockAndDay(dates, now).contentBlock) + 1);
}

export interface BlockStart {
  contentBlock: ContentBlock;
  daysUntilBlockStart: number;
}

/** Returns the later blocks of the current phase. Blocks of the next phase have no date yet. */
export function getLockedContentBlocks(dates: ProgrammeDates, now = new Date()): BlockStart[] {
  const phase = findPhase(dates, now);
  if (!phase || phase.day === null) return [];
  const { first, last, day } = phase;
  // Day -1 is followed by day 1, so there is one day less to wait.
  const today = day < 0 ? day + 1 : day;
  const unlocked = getUnlockedContentBlocks(dates, now);
  return getBlockOffsets(first, last)
    .filter(({ contentBlock }) => !unlocked.includes(contentBlock))
    .map(({ contentBlock, offset }) => ({
      contentBlock,
      daysUntilBlockStart: Math.max(0, offset + 1 - today),
    }));
}
