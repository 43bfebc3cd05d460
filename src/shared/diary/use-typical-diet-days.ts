import { findBlockAndDay } from '~/domain/test-programme/block-days';
import { ContentBlock, contentBlockMinSizeInDays } from '~/domain/test-programme/content-blocks';
import { useMemberProgramme } from '~/shared/test-programme/member-programme';

/** How many days are left, today included, on which the member logs what they usually eat. */
export function useTypicalDietDays(): number {
  const { contentBlock, dayInBlock } = findBlockAndDay(useMemberProgramme());
  if (contentBlock !== ContentBlock.OneOOne || dayInBlock === null) return 0;
  return contentBlockMinSizeInDays(contentBlock) - dayInBlock + 1;
}
