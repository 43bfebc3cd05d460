import { DSGrid, DSText } from 'design-system';
import { MoreBelow } from 'design-system/blocks/screen/FootFade';
import { useMemo } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ContentBlock } from '~/domain/test-programme/content-blocks';
import { findEvent } from '~/domain/test-programme/participant-events';
import type { TodoData } from '~/domain/test-programme/timeline-content';
import { useTasksByBlockByDay } from '~/shared/test-programme/timeline/use-timeline-content';
import { useParticipantEvents } from '~/shared/test-programme/use-participant-events';
import '~/translations/en/plan-progress';
import { t } from '~/translations/i18n';

import type { LessonFilter } from './LessonFilterPill';
import { PastLessonItem } from './PastLessonItem';

export type CompletionFilter = 'all' | 'complete' | 'incomplete';

interface Props {
  lessonFilter: LessonFilter;
  completionFilter: CompletionFilter;
  unlockedContentBlocks: readonly ContentBlock[];
  onTaskSelected: (eventType: string, source: string) => void;
}

const titleOf = (block: ContentBlock) => t(`plan-progress.content-block-titles.${block}`);

function describeNothing(completion: CompletionFilter, filter: LessonFilter): string | undefined {
  if (completion === 'all') return undefined;
  const kind = completion === 'incomplete' ? 'all-complete' : 'none-complete';
  return filter === 'all'
    ? t(`plan-progress.past-lessons.${kind}`)
    : t(`plan-progress.past-lessons.${kind}-for`, { block: titleOf(filter) });
}

/** Shows the lessons that match both filters. */
export function PastLessonsList({
  lessonFilter,
  completionFilter,
  unlockedContentBlocks,
  onTaskSelected,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const { completedEvents, completedEventNames } = useParticipantEvents();
  const { flatOrderedContent } = useTasksByBlockByDay(unlockedContentBlocks);

  const sections = useMemo(() => {
    const isWanted = ({ eventType }: TodoData) =>
      completionFilter === 'all' || completedEventNames.has(eventType) === (completionFilter === 'complete');
    return flatOrderedContent
      .filter(({ block }) => lessonFilter === 'all' || block === lessonFilter)
      .map(({ block, data }) => ({ block, data: data.filter(isWanted) }))
      .filter(({ data }) => data.length > 0);
  }, [flatOrderedContent, lessonFilter, completionFilter, completedEventNames]);

  const nothing = sections.length === 0 ? describeNothing(completionFilter, lessonFilter) : undefined;
  if (nothing) {
    return (
      <View style={styles.nothing}>
        <DSText typography="p1Regular" textAlign="center">
          {nothing}
        </DSText>
      </View>
    );
  }
  return (
    <>
      <SectionList
        // Scrolls to the top when a filter changes.
        key={`${lessonFilter} ${completionFilter}`}
        sections={sections}
        keyExtractor={({ eventType }) => eventType}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + DSGrid[24] }]}
        renderSectionHeader={({ section }) =>
          lessonFilter === 'all' ? <BlockTitle block={section.block} /> : null
        }
        renderItem={({ item }) => (
          <PastLessonItem
            todoData={item}
            readEvent={findEvent(completedEvents, item.eventType)}
            onPress={() => onTaskSelected(item.eventType, 'my_lessons')}
          />
        )}
      />
      <MoreBelow />
    </>
  );
}

export const BlockTitle = ({ block }: { block: ContentBlock }) => (
  <DSText typography="lotaH6Regular" accessibilityRole="header" style={styles.title}>
    {titleOf(block)}
  </DSText>
);

const styles = StyleSheet.create({
  list: { gap: DSGrid[12], paddingHorizontal: DSGrid[16] },
  title: { paddingTop: DSGrid[12] },
  nothing: { flex: 1, justifyContent: 'center', padding: DSGrid[32] },
});
