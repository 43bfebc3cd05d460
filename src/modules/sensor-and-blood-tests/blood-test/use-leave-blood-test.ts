import { forgetBloodSample } from '~/shared/test-programme/blood-spot-cards';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { clearSelectedBloodTest } from '~/store/slices/task';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/** Returns what closes the instructions of a blood test. Whoever gives up a test gives up what they gathered for it. */
export function useLeaveBloodTest(mode: TaskScreenMode) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return () => {
    // Those who only read go back to the page of the test.
    if (mode === TaskScreenMode.Incomplete) {
      dispatch(clearSelectedBloodTest());
      dispatch(forgetBloodSample());
    }
    navigation.goBack();
  };
}
