import { programsEndpoints } from '~/services/programs/endpoints';
import type { ServerUserProgram } from '~/services/programs/types';
import type { AppDispatch } from '~/store/store';

/** Completes all tasks of a programme before the task with this id, which becomes the member's next one. */
export function skipToTask(dispatch: AppDispatch, { id, levels }: ServerUserProgram, taskId: string) {
  const tasksByLevel = levels?.map(({ tasks = [] }) => tasks.map(({ task }) => task.id)) ?? [];
  const level = tasksByLevel.findIndex((tasks) => tasks.includes(taskId));
  const task = tasksByLevel[level]?.indexOf(taskId);
  if (task === undefined) throw new Error(`The programme has no task ${taskId}`);
  const place = { id, level: level + 1, task: task + 1 };
  return dispatch(programsEndpoints.endpoints.fastForwardUserProgramUntil.initiate(place)).unwrap();
}
