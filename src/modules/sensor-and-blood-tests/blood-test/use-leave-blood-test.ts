import { forgetBloodSample } from '~/shared/test-programme/blood-spot-cards';
import { TaskScreenMode } from '~/shared/task-screens/task-screen-mode';
import { clearSelectedBloodTest } from '~/store/slices/task';
import { useAppDispatch } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

/**
 * Returns a function that closes the instructions of a blood test. If the member was doing the test, also
 * discards their photos and barcode.
 */
export function useLeaveBloodTest(mode: TaskScreenMode) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return () => {
    // In the other modes, members return to the page of the test, so its data is kept.
    if (mode === TaskScreenMode.Incomplete) {
      dispatch(clearSelectedBloodTest());
      dispatch(forgetBloodSample());
    }
    navigation.goBack();
  };
}
