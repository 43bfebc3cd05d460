import type { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { useEndWithTestDay } from '~/shared/task-screens/use-end-with-test-day';
import { openBloodTest } from '~/shared/test-programme/timeline/open-journal-items';
import { getBloodTestTitle } from '~/shared/test-programme/todo-items/blood-test-items';
import { useAppDispatch, useAppSelector } from '~/store/store';

/** For the instructions of a blood test: left open overnight, they would lead to the needle a day late. */
export function useEndWithBloodTestDay(mode: TaskScreenMode) {
  const dispatch = useAppDispatch();
  const test = useAppSelector((state) => state.task.selectedBloodTest);
  const name = test ? getBloodTestTitle(test.bloodTestType) : '';
  useEndWithTestDay(mode, name, (day) => test && dispatch(openBloodTest(test, day)));
}
