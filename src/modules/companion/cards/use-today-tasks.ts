import { useMemo } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { TimelineContentItem } from '~/domain/test-programme/timeline-content';
import { contentToIncludeInJournalTasks } from '~/domain/test-programme/timeline-lists';
import { useLoadedTimelineContent } from '~/shared/test-programme/timeline/use-timeline-content';
import { useTodoItems } from '~/shared/test-programme/timeline/use-todo-items';
import { useToday } from '~/utils/use-today';

const noContent: TimelineContentItem[] = [];

/** What the test programme asks of the member today. */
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
  const todoItems = useTodoItems(today, taskContent);
  // Without the programme's content and what is done already nobody can tell.
  return { today, todoItems, hasNone: content !== undefined && todoItems.currentData?.length === 0 };
}
