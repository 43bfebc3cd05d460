import { isStudyUser } from '~/domain/test-programme/study';
import { usePrimaryStudy } from '~/store/slices/auth-selectors';

/** Whether a blood-sugar sensor came with the member's kit, as with all kits of the study. */
export function useHasCgmSensor(): boolean {
  const study = usePrimaryStudy();
  return study !== undefined && isStudyUser(study.study);
}
