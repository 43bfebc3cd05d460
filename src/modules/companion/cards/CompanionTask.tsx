import { TodoItem } from '~/shared/diary/TodoItem';
import { updateViewingDate } from '~/store/slices/journal';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/companion';
import { t } from '~/translations/i18n';

import { useCompanionComponent } from '../list/component-context';
import { CompanionVerticalList } from '../templates/CompanionVerticalList';
import { useOpenTodaysDiary } from './use-open-todays-diary';
import { useTodayTasks } from './use-today-tasks';

/** Shows today's tasks. If there are none, the list leaves out this card. */
export function CompanionTask() {
  const openTodaysDiary = useOpenTodaysDiary();
  const { handleCompanionComponentContentTapped } = useCompanionComponent();
  const dispatch = useAppDispatch();
  const { today, todoItems } = useTodayTasks();
  return (
    <CompanionVerticalList
      title={t('companion.tasks.title')}
      onPress={openTodaysDiary}
      query={todoItems}
      describe={({ id, title }) => ({ id, title })}
      renderContent={(item, contentIndex) => (
        <TodoItem
          {...item}
          onPress={() => {
            const { title } = item;
            const content = { contentId: `task-${title}`, contentIndex, contentTitle: title };
            handleCompanionComponentContentTapped(content);
            // The screens of a task use the day that is selected in the diary.
            dispatch(updateViewingDate(today));
            item.onPress();
          }}
        />
      )}
    />
  );
}
