import { addDays } from 'date-fns';
import { DSGrid } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';

import { continuousPlanBlocks, type BlockStart } from '~/domain/test-programme/block-days';
import { ContentBlock } from '~/domain/test-programme/content-blocks';
import { useMessage } from '~/shared/messages/use-message';
import '~/translations/en/plan-progress';
import { t } from '~/translations/i18n';
import { formatDateLocale } from '~/utils/format-dates';

import { LessonFilterPill, type LessonFilter } from './LessonFilterPill';

interface Props {
  selectedFilter: LessonFilter;
  onClickPill: (filter: LessonFilter) => void;
  unlockedContentBlocks: readonly ContentBlock[];
  lockedContentBlocks: readonly BlockStart[];
}

const ContentBlocksWithoutLessons: readonly ContentBlock[] = [ContentBlock.PreTest, ContentBlock.Thrive];

const blocks = continuousPlanBlocks().filter((block) => !ContentBlocksWithoutLessons.includes(block));

function describeLock(filter: LessonFilter, locked: readonly BlockStart[]): string {
  const days = locked.find(({ contentBlock }) => contentBlock === filter)?.daysUntilBlockStart;
  if (days) {
    const date = formatDateLocale(addDays(new Date(), days), 'd MMM yyyy');
    return t('plan-progress.past-lessons.coming-soon', { date });
  }
  return t(
    filter === ContentBlock.TwoOOne
      ? 'plan-progress.past-lessons.unlock-on-results'
      : 'plan-progress.past-lessons.unlock-after-results',
  );
}

/** Lets the member choose a block of lessons. A press on a locked block shows when it opens. */
export function MyLessonsFilterList({
  selectedFilter,
  onClickPill,
  unlockedContentBlocks,
  lockedContentBlocks,
}: Props) {
  const { showToast } = useMessage();
  const hasLessons = unlockedContentBlocks.length > 1;
  const isUnlocked = (filter: LessonFilter) => filter === 'all' || unlockedContentBlocks.includes(filter);

  function choose(filter: LessonFilter) {
    if (isUnlocked(filter)) return onClickPill(filter);
    const body = describeLock(filter, lockedContentBlocks);
    showToast(body);
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.pills}
    >
      {[...(hasLessons ? (['all'] as const) : []), ...blocks].map((filter) => (
        <LessonFilterPill
          key={filter}
          filter={filter}
          isSelected={filter === selectedFilter}
          isUnlocked={isUnlocked(filter)}
          onPress={choose}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0 },
  pills: { gap: DSGrid[8], paddingHorizontal: DSGrid[16], paddingVertical: DSGrid[8] },
});
