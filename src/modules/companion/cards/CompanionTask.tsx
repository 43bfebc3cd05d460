import { useEffect, useMemo } from 'react';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { contentToIncludeInJournalTasks } from '~/domain/test-programme/timeline-lists';
import { TodoItem } from '~/shared/diary/TodoItem';
import { useTimelineContentQuery } from '~/shared/test-programme/timeline/use-timeline-content';
import { useTodoItems } from '~/shared/test-programme/timeline/use-todo-items';
import { updateViewingDate } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';
import { useToday } from '~/utils/use-today';

import { useCompanionComponent } from '../list/component-context';
import { useCompanionDisplay } from '../list/display-context';
import { CompanionVerticalList } from '../templates/CompanionVerticalList';

/** What the test programme asks of the member today. Without anything to do, it leaves the list. */
export function CompanionTask() {
  const navigation = useAppNavigation();
  const { handleCompanionComponentContentTapped } = useCompanionComponent();
  const { setComponentDisplay } = useCompanionDisplay();
  const { content, loading } = useTimelineContentQuery();
  const taskContent = useMemo(
    () =>
      content.filter(
        (one) =>
          one.eventType.key !== ParticipantEventKey.TaskReflectBiology && contentToIncludeInJournalTasks(one),
      ),
    [content],
  );
  const dispatch = useAppDispatch();
  const today = useToday();
  const { todoItems } = useTodoItems(today, taskContent);

  const hasTasks = todoItems.length > 0;
  const isKnown = !loading && content.length > 0;
  useEffect(() => {
    if (isKnown) setComponentDisplay('TASK', hasTasks);
  }, [isKnown, hasTasks, setComponentDisplay]);

  return (
    <CompanionVerticalList
      title={t('companion.tasks.title')}
      onPress={() => navigation.navigate('JournalScreen')}
      data={todoItems}
      // Two fasts of a day share a title.
      describe={({ id, title }, index) => ({ id: id ?? `${title}-${index}`, title })}
      renderContent={(item, contentIndex) => (
        <TodoItem
          {...item}
          onPress={() => {
            const { title } = item;
            const content = { contentId: `task-${title}`, contentIndex, contentTitle: title };
            handleCompanionComponentContentTapped(content);
            // The screens of a task ask the diary which day it is for.
            dispatch(updateViewingDate(today));
            item.onPress();
          }}
        />
      )}
    />
  );
}
