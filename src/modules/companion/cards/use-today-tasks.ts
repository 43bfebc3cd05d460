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
  const known = useTodoItems(today, taskContent);
  const { sources, lacksTasks } = useProgrammeSources();
  const todoItems = lacksTasks ? { ...together({ known, sources }), currentData: known.currentData } : known;
  // Nor before it is known what is done already.
  const hasNone = content !== undefined && !lacksTasks && known.currentData?.length === 0;
  return { today, todoItems, hasNone };
}
