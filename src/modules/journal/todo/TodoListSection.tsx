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
  /** What may become a task. */
  content: readonly TimelineContentItem[];
}

/** What a day still asks of the member. */
export const TodoListSection = memo(function TodoListSection({ date, content }: Props) {
  const { currentData: todoItems = [], isFetching, lacksTests, refetch } = useTodoItems(date, content);
  const { sources, lacksTasks } = useProgrammeSources();
  // Until the meals are there, what was eaten is waited for below, and one notice is enough.
  const areMealsKnown = useGetMealsForDateQuery(date).currentData !== undefined;
  const isEmpty = todoItems.length === 0 && !lacksTests && !lacksTasks;
  // The page answers presses before the tasks are drawn.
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
