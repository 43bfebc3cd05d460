import { isFuture } from 'date-fns';

import { BLOOD_SUGAR_EXPERIMENT_FASTING_TIME } from '~/domain/test-programme/timeline';
import { ContentBlock } from '~/domain/test-programme/content-blocks';
import { getDueTimeAfterEvent } from '~/domain/test-programme/overdue-rules';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import { findSensorReadyTime } from '~/domain/test-programme/sensor';
import type { TodoData } from '~/domain/test-programme/timeline-content';
import { TodoOrder } from '~/domain/set-meals/todo-order';
import '~/translations/en/blood-test-task';
import '~/translations/en/set-meals';
import '~/translations/en/study-start-date';
import '~/translations/en/todo';
import { t } from '~/translations/i18n';
import { formatRelativeWithoutTime } from '~/utils/format-dates';
import { DescriptorSeparator } from '~/domain/texts/descriptor';

import { task_fast } from '../set-meals/task-images';
import { describeDueTime, describeSensorWait } from './due-texts';
import type { TodoItemData } from './todo-item';

const { TaskSelectStartDate, TaskTestBloodSugarSensor } = ParticipantEventKey;

/** Returns when the task is due. Only tasks that follow another one have such a time. */
export const calculateTaskDueTime = (
  { overdueRule }: TodoData,
  events: readonly ParticipantEvent[],
): Date | undefined => overdueRule && getDueTimeAfterEvent(overdueRule, events);

interface TaskItemOptions {
  todo: TodoData;
  /** The day of the list. Default: today. */
  date?: Date;
  events: readonly ParticipantEvent[];
  /** The programme's block today, even if the list is for another day. */
  currentBlock?: ContentBlock;
  isOverdue?: boolean;
  onPress: () => void;
}

export function mapTodoDataIntoTodoItems(options: TaskItemOptions): TodoItemData {
  const { todo, date, events, currentBlock, onPress } = options;
  const dueTime = calculateTaskDueTime(todo, events);
  // A task from yesterday may follow another one that the member has only just done. Then it isn't overdue
  // yet.
  const isOverdue = options.isOverdue && !(dueTime && isFuture(dueTime));
  const [category, ...details] = todo.typeDescriptor?.split(DescriptorSeparator) ?? [];
  const due = describeDueTime(dueTime, isOverdue);
  const waitsForSensor = currentBlock === ContentBlock.TestDay && todo.eventType === TaskTestBloodSugarSensor;
  const descriptor = [
    category,
    ...(due ? [due] : details),
    waitsForSensor ? describeSensorWait(findSensorReadyTime(events), date) : undefined,
  ];
  return {
    id: todo.id,
    title: todo.title,
    image: todo.image,
    descriptor: descriptor.filter((text) => text !== undefined),
    sortPriority: todo.sortPriority ?? TodoOrder.LessonTask,
    isOverdue,
    onPress,
  };
}

/** Returns the list item for the fast after a blood-sugar experiment. */
export const mapBloodSugarExperimentIntoFastingTodoItems = (
  { id, sortPriority = TodoOrder.LessonTask }: Pick<TodoData, 'id' | 'sortPriority'>,
  onPress: () => void,
): TodoItemData => ({
  id: `fast after ${id}`,
  title: t('set-meals.fast-for-hours', { hours: BLOOD_SUGAR_EXPERIMENT_FASTING_TIME / 60 }),
  image: task_fast,
  descriptor: [t('tasks.category-label.task'), t('blood-test-task.task-descriptor-after-experiment')],
  sortPriority,
  onPress,
});

/** Returns the title of a task for lists. Once a test day is chosen, the task of choosing it shows that day. */
export function getTitleForTask(todo: TodoData, isCompleted: boolean, studyStartDate: Date | null): string {
  if (!isCompleted) return todo.title;
  if (todo.eventType !== TaskSelectStartDate) return todo.completedTitle || todo.title;
  if (!studyStartDate) return t('select-study-start-date.completed-task-title-no-date');
  const date = formatRelativeWithoutTime(studyStartDate, true, 'EEE d LLL');
  return t('select-study-start-date.completed-task-title', { date });
}
