import { useEffect } from 'react';

import { onProgramUpdate } from '~/services/programs/update-user-program';

import { celebrateProgramUpdate } from './celebrate-program-update';
import { updateUserProgramAnalytics } from './update-user-program-analytics';

/**
 * Celebrates progress in the member's programme, on whatever screen they are. Also reports it to analytics.
 */
export function ProgramCelebrations() {
  useEffect(
    () =>
      onProgramUpdate((update) => {
        celebrateProgramUpdate(update);
        updateUserProgramAnalytics(update);
      }),
    [],
  );
  return null;
}
