import type { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { useEndWithTestDay } from '~/shared/task-screens/use-end-with-test-day';
import { openBloodTest } from '~/shared/test-programme/timeline/open-journal-items';
import { getBloodTestTitle } from '~/shared/test-programme/todo-items/blood-test-items';
import { useAppDispatch, useAppSelector } from '~/store/store';

/**
 * Closes the instructions of a blood test if they were left open until the test day was over. Otherwise,
 * members might take blood a day late.
 */
export function useEndWithBloodTestDay(mode: TaskScreenMode) {
  const dispatch = useAppDispatch();
  const test = useAppSelector((state) => state.task.selectedBloodTest);
  const name = test ? getBloodTestTitle(test.bloodTestType) : '';
  useEndWithTestDay(mode, name, (day) => test && dispatch(openBloodTest(test, day)));
}
