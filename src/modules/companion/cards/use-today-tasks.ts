import { useMemo } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { contentToIncludeInJournalTasks } from '~/domain/test-programme/timeline-lists';
import { together } from '~/shared/lists/together';
import { useProgrammeSources } from '~/shared/test-programme/timeline/use-programme-sources';
import { useLoadedTimelineContent } from '~/shared/test-programme/timeline/use-timeline-content';
import { useTodoItems } from '~/shared/test-programme/timeline/use-todo-items';
import { useToday } from '~/utils/use-today';

const noContent: TimelineContentItem[] = [];

/** Returns today's tasks of the test programme. */
export function useTodayTasks() {
  const today = useToday();
  const content = useLoadedTimelineContent().currentData;
  const taskContent = useMemo(
    () =>
      content?.filter(
        (one) =>
          one.eventType.key !== ParticipantEventKey.TaskReflectBiology && contentToIncludeInJournalTasks(one),
      ) ?? noContent,
    [content],
  );
  const known = useTodoItems(today, taskContent);
  const { sources, lacksTasks } = useProgrammeSources();
  const todoItems = lacksTasks ? { ...together({ known, sources }), currentData: known.currentData } : known;
  // False until it is known which tasks there are, and which of them are done.
  const hasNone = content !== undefined && !lacksTasks && known.currentData?.length === 0;
  return { today, todoItems, hasNone };
}
