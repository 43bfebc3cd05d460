import { isStudyUser } from '~/domain/test-programme/study';
import type { RootState } from '~/store/root-reducer';
import { selectPrimaryStudy } from '~/store/slices/auth-selectors';
import { useAppSelector } from '~/store/store';

/** Whether a blood-sugar sensor came with the member's kit, as with all kits of the study. */
export function selectHasCgmSensor(state: RootState): boolean {
  const study = selectPrimaryStudy(state);
  return study !== undefined && isStudyUser(study.study);
}

export const useHasCgmSensor = () => useAppSelector(selectHasCgmSensor);
