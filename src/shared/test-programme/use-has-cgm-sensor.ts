import { isStudyUser } from '~/domain/test-programme/study';
import type { RootState } from '~/store/root-reducer';
import { selectPrimaryStudy } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** Whether the member's kit includes a blood-sugar sensor. */
export function selectHasCgmSensor(state: RootState): boolean {
  const study = selectPrimaryStudy(state);
  return study !== undefined && isStudyUser(study.study);
}

export const useHasCgmSensor = () => useAppSelector(selectHasCgmSensor);
