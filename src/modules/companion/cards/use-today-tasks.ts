import { useMemo } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { contentToIncludeInJournalTasks } from '~/domain/test-programme/timeline-lists';
import { useLoadedTimelineContent } from '~/shared/test-programme/timeline/use-timeline-content';
import { useTodoItems } from '~/shared/test-programme/timeline/use-todo-items';
import { useToday } from '~/utils/use-today';

/** What the test programme asks of the member today. */
export function useTodayTasks() {
  const today = useToday();
  const content = useLoadedTimelineContent();
  const taskContent = useMemo(
    () =>
      content.filter(
        (one) =>
          one.eventType.key !== ParticipantEventKey.TaskReflectBiology && contentToIncludeInJournalTasks(one),
      ),
    [content],
  );
  const { todoItems, isLoading } = useTodoItems(today, taskContent);
  // Without the programme's content and the logged blood tests nobody can tell.
  return { today, todoItems, hasNone: content.length > 0 && !isLoading && todoItems.length === 0 };
}
