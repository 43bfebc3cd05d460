import { DSBorderRadius, DSColors, DSColumn, DSGrid, DSText, FadeIn } from 'design-system';
import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { useGetMealsForDateQuery } from '~/services/journal/endpoints';
import { TodoItem } from '~/shared/diary/TodoItem';
import { LateNotice } from '~/shared/lists/LateNotice';
import { LoadFailureLine } from '~/shared/lists/LoadFailureLine';
import { useProgrammeSources } from '~/shared/test-programme/timeline/use-programme-sources';
import { useTodoItems } from '~/shared/test-programme/timeline/use-todo-items';
import '~/translations/en/test-journal';
import { t } from '~/translations/i18n';

interface Props {
  date: Date;
  /** Content that can appear as a task. */
  content: readonly TimelineContentItem[];
}

/** Shows the tasks that are left for a day. */
export const TodoListSection = memo(function TodoListSection({ date, content }: Props) {
  const { currentData: todoItems = [], isFetching, lacksTests, refetch } = useTodoItems(date, content);
  const { sources, lacksTasks } = useProgrammeSources();
  // Until the meals have loaded, the timeline below already says that the day is loading.
  const areMealsKnown = useGetMealsForDateQuery(date).currentData !== undefined;
  const isEmpty = todoItems.length === 0 && !lacksTests && !lacksTasks;
  // Renders the tasks with a low priority, so that the page responds to presses meanwhile.
  return useDeferredValue(
    isFetching ? (
      areMealsKnown && (
        <View style={styles.late}>
          <LateNotice onTryAgain={refetch} />
        </View>
      )
    ) : isEmpty ? null : (
      <DSColumn style={styles.section}>
        <DSText typography="p2Light" color="textSecondary" accessibilityRole="header">
          {t('test-journal.to-do-list')}
        </DSText>
        {lacksTests ? (
          <LoadFailureLine title={t('test-journal.tests-not-loaded')} onTryAgain={refetch} />
        ) : null}
        {lacksTasks ? (
          <LoadFailureLine title={t('test-journal.tasks-not-loaded')} onTryAgain={sources.refetch} />
        ) : sources.currentData === undefined ? (
          <LateNotice />
        ) : null}
        {todoItems.map((item, index) => (
          <FadeIn key={`${date.toISOString()} ${item.id}`} mountOrder={index + 1} style={styles.row}>
            <TodoItem {...item} />
          </FadeIn>
        ))}
      </DSColumn>
    ),
    null,
  );
});

const styles = StyleSheet.create({
  section: { gap: DSGrid[12], paddingBottom: DSGrid[24], paddingHorizontal: DSGrid[16] },
  late: { paddingHorizontal: DSGrid[16] },
  row: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius[16], padding: DSGrid[12] },
});
