import { findBlockAndDay } from '~/domain/test-programme/block-days';
import { ContentBlock, contentBlockMinSizeInDays } from '~/domain/test-programme/content-blocks';
import { isTestDayOver } from '~/domain/test-programme/test-day';
import { useMemberProgramme } from '~/shared/test-programme/member-programme';

/**
 * Number of days left on which the member logs their usual diet, including today. 0 until the test day is
 * over.
 */
export function useTypicalDietDays(): number {
  const programme = useMemberProgramme();
  const { contentBlock, dayInBlock } = findBlockAndDay(programme);
  if (contentBlock !== ContentBlock.OneOOne || dayInBlock === null) return 0;
  if (!isTestDayOver(programme.studyStart)) return 0;
  return contentBlockMinSizeInDays(contentBlock) - dayInBlock + 1;
}
