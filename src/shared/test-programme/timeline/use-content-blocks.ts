import { createSelector } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { shallowEqual } from 'react-redux';

import {
  findBlockAndDay,
  getLockedContentBlocks,
  getUnlockedContentBlocks,
  type BlockAndDay,
} from '~/domain/test-programme/block-days';
import { useAppSelector } from '~/store/store';

import { selectMemberProgramme, useMemberProgramme } from '../member-programme';

/**
 * Returns the block and day of the programme on this date. The component only re-renders when one of them
 * changes.
 */
export function useViewingContentBlockAndDayInBlock(date: Date): BlockAndDay {
  const select = useMemo(
    () => createSelector([selectMemberProgramme], (programme) => findBlockAndDay(programme, date)),
    [date],
  );
  return useAppSelector(select, shallowEqual);
}

export const useUnlockedContentBlocks = () => getUnlockedContentBlocks(useMemberProgramme());

export const useLockedContentBlocksWithDates = () => getLockedContentBlocks(useMemberProgramme());
