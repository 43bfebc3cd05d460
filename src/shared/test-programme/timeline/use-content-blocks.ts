import {
  findBlockAndDay,
  getLockedContentBlocks,
  getUnlockedContentBlocks,
} from '~/domain/test-programme/block-days';

import { useMemberProgramme } from '../member-programme';

/** Where that day stands in the member's programme. */
export const useViewingContentBlockAndDayInBlock = (date: Date) =>
  findBlockAndDay(useMemberProgramme(), date);

export const useUnlockedContentBlocks = () => getUnlockedContentBlocks(useMemberProgramme());

export const useLockedContentBlocksWithDates = () => getLockedContentBlocks(useMemberProgramme());
